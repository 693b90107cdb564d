/*
 * Offers a button for each kind of toast. A press hands the toast to `addToast`, a plain function
 * rather than a hook, with `ToastProvider` mounted around the buttons.
 */
import { View } from 'react-native';
import { Button } from '@/design-system/first';
import { addToast, ToastProvider } from '@/components/toasts';
import { Sample } from '../Sample';

/**
 * `as const` keeps each `type` a literal instead of a string. The type is also the key and part of
 * the label, so it must not repeat.
 */
const toasts = [
  { type: 'info', text: 'Your statement is on its way.' },
  { type: 'success', text: 'Contactless payments are on.' },
  { type: 'error', text: 'We couldn’t disable higher-risk payments. Please try again.' },
] as const;

export function ComponentsToasts() {
  return (
    <ToastProvider>
      <Sample title="Toasts">
        <View style={{ gap: 12 }}>
          {toasts.map((toast) => (
            <Button key={toast.type} onPress={() => addToast(toast)}>
              {`Show ${toast.type}`}
            </Button>
          ))}
        </View>
      </Sample>
    </ToastProvider>
  );
}
