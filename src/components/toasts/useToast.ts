import { createContext, useContext } from 'react';
import type { ToastRequest } from './toastQueue';

export const ToastContext = createContext<{ addToast: (request: ToastRequest) => void } | undefined>(
  undefined,
);

/** Returns a function that shows a short message at the bottom of the screen. */
export function useToast() {
  const context = useContext(ToastContext);
  if (!context) throw new Error('Toasts need a ToastProvider around the component.');
  return context.addToast;
}
