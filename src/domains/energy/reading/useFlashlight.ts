import { useFocusEffect } from '@react-navigation/native';
import { atom, useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { addDebugBreadcrumb } from '@/core/crash';
import { useAppState } from '@/core/platform/app-state';
import { switchTorch } from '@/core/platform/torch';
import { store } from '@/core/state/store';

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

/** Turns the torch off when the customer leaves the screen or the app. Some phones would leave it on. */
export function useFlashlightOnThisScreenOnly() {
  const isAway = useAppState() === 'background';
  useFocusEffect(useCallback(() => (isAway ? undefined : () => void toggleFlashlight(false)), [isAway]));
}
