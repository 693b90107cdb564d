export { ToastProvider } from './ToastProvider';
export { addToast, tabBarHeightAtom } from './toastQueue';
