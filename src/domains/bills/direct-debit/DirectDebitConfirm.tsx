/*
 * Shows the bank details from the earlier steps for a last look and submits them. The details
 * travel only as a route parameter, so the screen can be opened without them; it then sends the
 * customer back to the first step. Submitting is left to useConfirmDirectDebit, whose pending flag
 * drives the button.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import type { DirectDebitInput } from '@/core/graphql/schema.generated';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { BubbleCard } from '@/components/bubble-kit';
import { FirstMoment } from '@/components/display';
import { formatSortCode } from '@/components/formatters';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Typography } from '@/design-system/first';
import { Button } from '@/design-system/second';
import { DirectDebitRoutes } from '../routeNames';
import { Detail } from './Detail';
import { useConfirmDirectDebit } from './useConfirmDirectDebit';

export const TEST = {
  SCREEN: 'direct-debit-confirm-screen',
  CONFIRMATION_BUTTON: 'direct-debit-confirm-confirmation-button',
};

/**
 * Split in two components so that Confirm and its hooks run only when there are bank details to
 * submit.
 */
export function DirectDebitConfirm() {
  const { directDebit } = useRouteParams(DirectDebitRoutes.Confirm);
  return directDebit ? <Confirm directDebit={directDebit} /> : <StartOver />;
}

/** Without the bank details from the first step, returns there. */
function StartOver() {
  const { replace } = useNavigation();
  // Navigating is a side effect and has to wait until after the render. Replacing this screen,
  // rather than adding one, keeps the back button from returning to an empty confirmation that
  // would redirect again.
  useEffect(() => replace(DirectDebitRoutes.Setup), [replace]);
  return null;
}

/**
 * The account number appears in full, as the customer has to check what was entered;
 * DirectDebitSet, which shows a saved one, has only the last digits.
 */
function Confirm({ directDebit }: { directDebit: DirectDebitInput }) {
  const styles = useStyles();
  // While the request is pending the button is disabled and its label changes, so a second press
  // can't submit the same details again.
  const { confirm, setupPending } = useConfirmDirectDebit(directDebit);
  return (
    <NavigationContainer title="Confirm details">
      <View testID={TEST.SCREEN} style={styles.page}>
        <BubbleCard gap="$4">
          <Detail label="Account name" value={directDebit.holder} />
          <Detail label="Account number" value={directDebit.number} />
          <Detail label="Sort code" value={formatSortCode(directDebit.sortCode)} />
          <Typography variant="small">Payment takes place on the last working day of the month.</Typography>
          <Typography variant="small">
            A confirmation letter for your Direct Debit will be sent by post in next 3 to 10 working days.
          </Typography>
        </BubbleCard>
        <Button
          testID={TEST.CONFIRMATION_BUTTON}
          disabled={setupPending}
          onPress={confirm}
          style={styles.confirm}
        >
          {setupPending ? 'Confirming...' : 'Confirm new Direct Debit'}
        </Button>
        <FirstMoment />
      </View>
    </NavigationContainer>
  );
}

/**
 * The page grows to the full height, which gives the button's automatic top margin the free space
 * to push it to the bottom.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing(2) },
  confirm: { marginTop: 'auto' },
}));
