import { OFF, ON, setStateAsync } from 'expo-torch';

/** Rejects if the phone has no torch, or while the camera uses it. */
export const switchTorch = async (isOn: boolean): Promise<void> =>
  void (await setStateAsync(isOn ? ON : OFF));
