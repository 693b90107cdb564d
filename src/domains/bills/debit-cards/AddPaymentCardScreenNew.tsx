/*
 * Shows the card form in a web view and hands its response to useAddPaymentCard, which stores the
 * card and closes the screen. The screen itself keeps no card data.
 */
import { MobileSpreedlyTokenisationComponent, Mode, SpreedlyEnv } from '@/components/card-page';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, useDarkMode, useTheme } from '@/design-system/first';
import { useAddPaymentCard } from './useAddPaymentCard';

export function AddPaymentCardScreenNew() {
  const styles = useStyles();
  const { colors } = useTheme();
  // The form gets the theme in two parts: this flag picks its colour scheme, while the surface
  // colour is painted on the web view itself.
  const isDark = useDarkMode();
  const addCard = useAddPaymentCard();
  return (
    <NavigationContainer title="Add debit card" contentStyle={styles.page}>
      <MobileSpreedlyTokenisationComponent
        spreedlyEnv={SpreedlyEnv.Prod}
        colorScheme={isDark ? Mode.dark : Mode.light}
        webviewStyle={{ backgroundColor: colors.surface }}
        onSpreedlyResponse={addCard}
      />
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ page: { padding: spacing(2) } }));
