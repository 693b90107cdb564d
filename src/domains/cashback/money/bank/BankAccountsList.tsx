/*
 * Shows the known bank accounts as a radio group, with a last row for adding another. The
 * selection is one string in state: an account's token or the marker `NEW`. Pressing a row only
 * changes that string. Continue passes it to `onContinue`, with the marker turned into undefined.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { BubbleKit } from '@/components/bubble-kit';
import { Button, makeStyles, Typography, useTheme } from '@/design-system/first';
import { AddMediumIcon } from '@/design-system/icons';
import { ActionPage } from '../components/ActionPage';
import type { ListFinancePaymentMethodsQuery } from './bank.generated';
import { BankIcon } from './BankIcon';

/**
 * One entry of the query's list, with null and undefined removed from the list type.
 */
type Account = NonNullable<ListFinancePaymentMethodsQuery['listFinancePaymentMethods']>[number];

export const TEST = {
  LIST: 'bank-accounts-list-container',
  ACCOUNTS: 'bank-accounts-list-wrapper',
  CONTINUE: 'accounts-list-continue-button',
  ACCOUNT: 'bank-account-',
  NEW: 'addNewBankAccountLogo',
};

/**
 * Shares the state with real tokens, so it must differ from all of them.
 */
const NEW = 'newBankAccount';

/**
 * `onContinue` without a token means that the customer wants to add a new account.
 */
type Props = { accounts: readonly Account[]; onContinue: (token?: string) => void };

/** The bank accounts from which the customer has paid before. */
export function BankAccountsList({ accounts, onContinue }: Props) {
  const { colors } = useTheme();
  // The first account is preselected. The list must not be empty: the `!` only quiets the
  // compiler, and reading `token` would throw. Later changes of `accounts` don't reset the choice.
  const [chosen, choose] = useState(accounts[0]!.token);
  // Shows at most the last four digits: '12345678' becomes '5678'. The default covers undefined
  // but not null, which is why the call below turns a null `lastDigits` into undefined.
  const row = (token: string, icon: ReactNode, name: string, digits = '') => (
    <BubbleKit.Row.Selection
      key={token}
      testID={TEST.ACCOUNT + token}
      selected={token === chosen}
      onPress={() => choose(token)}
      left={icon}
    >
      <Typography variant="bodyHighlight">{name}</Typography>
      <Typography
        variant="small"
        aria-hidden={digits === ''}
        role="img"
        aria-label={`Ending in ${digits.slice(-4)}`}
      >
        •••• {digits.slice(-4)}
      </Typography>
    </BubbleKit.Row.Selection>
  );
  return (
    <ActionPage
      testID={TEST.LIST}
      actions={
        <Button testID={TEST.CONTINUE} onPress={() => onContinue(chosen === NEW ? undefined : chosen)}>
          Continue
        </Button>
      }
    >
      <BubbleKit.Container.Grouped testID={TEST.ACCOUNTS} role="radiogroup" aria-label="Bank account">
        {accounts.map(({ token, details: { bankName, lastDigits } }) =>
          row(
            token,
            <BankIcon bankName={bankName ?? ''} />,
            bankName || 'Account number',
            lastDigits ?? undefined,
          ),
        )}
        {row(NEW, <Plus color={colors.text} />, 'Add new account')}
      </BubbleKit.Container.Grouped>
    </ActionPage>
  );
}

/**
 * Drawn in a circle of 48, the default size of `BankIcon`, so that this row lines up with the
 * accounts.
 */
function Plus({ color }: { color: string }) {
  const styles = useStyles();
  return (
    <View testID={TEST.NEW} style={styles.round}>
      <AddMediumIcon color={color} />
    </View>
  );
}

/**
 * A radius of 24 is half of the side, which makes the square a circle.
 */
const useStyles = makeStyles(({ colors }) => ({
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.surface,
  },
}));
