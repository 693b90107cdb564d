/*
 * Collects the bank details under a note about the payment day. The form hands them to the handler
 * from useOnDirectDebitFormValidation, which decides what follows, so this screen only connects
 * the parts.
 */
import { View } from 'react-native';
import { useGoBack } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { Alert } from '@/design-system/second';
import { DirectDebitSetupForm } from './DirectDebitSetupForm';
import { useDirectDebitSetupAlert } from './useDirectDebitSetupAlert';
import { useOnDirectDebitFormValidation } from './useOnDirectDebitFormValidation';

export const TEST = { SCREEN: 'direct-debit-setup-screen' };

/** The first step of setting up a Direct Debit: the bank details. */
export function DirectDebitSetup() {
  const styles = useStyles();
  const { handleGoBack } = useGoBack();
  const onSubmit = useOnDirectDebitFormValidation();
  // Shares its handler with the header's back button, so leaving by way of the alert takes the
  // same route as leaving by hand.
  useDirectDebitSetupAlert(handleGoBack);
  return (
    <NavigationContainer title="Set up Direct Debit" onGoBack={handleGoBack}>
      <View testID={TEST.SCREEN} style={styles.page}>
        <Alert colorScheme="cyan" text="We'll take payment on the last working day of the month" />
        <DirectDebitSetupForm onSubmit={onSubmit} />
      </View>
    </NavigationContainer>
  );
}

/**
 * Growing to the full height gives the form room to fill the screen even when its content is
 * short.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, gap: spacing(3), padding: spacing(2) },
}));
