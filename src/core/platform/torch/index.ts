import { OFF, ON, setStateAsync } from 'expo-torch';

/** Fails on a phone without a torch, or while the camera has it. */
export const switchTorch = async (isOn: boolean): Promise<void> =>
  void (await setStateAsync(isOn ? ON : OFF));
