/*
 * Shows the card form in an action sheet and converts its response to a `PaymentCard` before
 * handing it on. The sheet keeps no state about being open: it is there as long as its parent
 * renders it.
 */
import { View } from 'react-native';
import { ActionSheet } from '@/components/action-sheet';
import { MobileSpreedlyTokenisationComponent, SpreedlyEnv } from '@/components/card-page';
import { SecretScreen, useForbiddenCapture } from '@/components/secret-screen';
import { Button, makeDynamicStyles, surfaces, Typography, useDarkMode } from '@/design-system/first';
import { toPaymentCard, type PaymentCard } from './paymentCard';

/**
 * `onAdded` isn't followed by `onClose`, so the parent has to take the sheet away in both, as
 * `CardPicker` does.
 */
type Props = { title: string; onClose: () => void; onAdded: (card: PaymentCard) => void };

/** The form for a new debit card. Screenshots and the app switcher don't show it. */
export function NewCardSheet({ title, onClose, onAdded }: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // The sheet stays invisible until this is true, so the form doesn't appear before capture is
  // forbidden.
  const isSafe = useForbiddenCapture();
  return (
    <ActionSheet label="Add a debit card" visible={isSafe} onDismiss={onClose}>
      <SecretScreen>
        <View testID="add-payment-method" style={styles.sheet}>
          <Typography variant="h5" role="heading" textAlign="center">
            {title}
          </Typography>
          <MobileSpreedlyTokenisationComponent
            spreedlyEnv={SpreedlyEnv.Prod}
            colorScheme={isDark ? 'dark' : 'light'}
            webviewStyle={styles.page}
            onSpreedlyResponse={(response) => onAdded(toPaymentCard(response))}
          />
          <Button mode="text" size="small" onPress={onClose}>
            Select an existing card
          </Button>
        </View>
      </SecretScreen>
    </ActionSheet>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  sheet: { gap: spacing(2), padding: spacing(2) },
  page: { backgroundColor: surfaces.raised },
}));
