export { ToastProvider } from './ToastProvider';
export { addToast } from './toastQueue';
export { useToast } from './useToast';
