import { useFocusEffect } from '@react-navigation/native';
import { atom, useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { addDebugBreadcrumb } from '@/app/crash';
import { switchTorch } from '@/app/platform/torch';
import { store } from '@/app/state/store';

const flashlight = atom(false);

async function toggleFlashlight(isOn: boolean) {
  try {
    await switchTorch(isOn);
    store.set(flashlight, isOn);
  } catch {
    addDebugBreadcrumb('There seems to be an issue accessing your torch.');
  }
}

export const useFlashlight = () => ({ isFlashlightOn: useAtomValue(flashlight), toggleFlashlight });

/** Puts the light out when the customer goes on, or away. */
export const useFlashlightOnThisScreenOnly = () =>
  useFocusEffect(useCallback(() => () => void toggleFlashlight(false), []));
