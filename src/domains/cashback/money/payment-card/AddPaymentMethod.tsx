/*
 * Shows the sheet on which the customer enters a new debit card. The Spreedly component collects
 * the details and hands its response to `onSubmit`. The sheet keeps no state, so storing the card
 * and closing the sheet are up to the caller.
 */
import { View } from 'react-native';
import {
  MobileSpreedlyTokenisationComponent,
  SpreedlyEnv,
  type SpreedlyResponse,
} from '@/components/card-page';
import { Button, makeDynamicStyles, surfaces, Typography, useDarkMode } from '@/design-system/first';

/**
 * The response arrives as Spreedly sends it. It is not a `PaymentCard` yet; `toPaymentCard` makes
 * one from it.
 */
type Props = { onCancel: () => void; onSubmit: (response: SpreedlyResponse) => void };

export function AddPaymentMethod({ onCancel, onSubmit }: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <View testID="add-payment-method" style={styles.sheet}>
      <Typography variant="h5" role="heading" textAlign="center">
        Add only a debit card. Credit cards are not permitted.
      </Typography>
      <MobileSpreedlyTokenisationComponent
        spreedlyEnv={SpreedlyEnv.Prod}
        colorScheme={isDark ? 'dark' : 'light'}
        webviewStyle={styles.page}
        onSpreedlyResponse={onSubmit}
      />
      <Button mode="text" size="small" onPress={onCancel}>
        Select an existing card
      </Button>
    </View>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  sheet: { gap: spacing(2), padding: spacing(2) },
  page: { backgroundColor: surfaces.raised },
}));
