/*
 * Arranges the picture, texts and single button that the success, error and notice screens pass
 * in, so that they need no navigation code of their own.
 */
import type { ReactNode } from 'react';
import { useNavigation } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { Button } from '@/design-system/first';
import { WalletRoutes } from '../../wallet/routeNames';
import { ActionPage } from '../components/ActionPage';
import { Outcome } from '../components/Outcome';

type Props = {
  walletId: string;
  picture: ReactNode;
  title: string;
  /** Stands below the title. */
  text: ReactNode;
  button: string;
  test: { Screen: string; Button: string };
  /**
   * Stands below the outcome; the success screen puts the amount and a hint here.
   */
  children?: ReactNode;
};

/** The frame for all results of a withdrawal. Every way off this screen leads to the wallet. */
export function WithdrawalOutcome({ walletId, picture, title, text, button, test, children }: Props) {
  const { popTo } = useNavigation();
  // Serves both the button and the header's back. Popping to the wallet removes the withdrawal's
  // screens from the stack, so going back from there doesn't reopen the confirmation.
  const leave = () => popTo(WalletRoutes.WalletDetails, { walletId });
  return (
    <NavigationContainer title="Withdraw" scrollable={false} onGoBack={leave}>
      <ActionPage
        testID={test.Screen}
        actions={
          <Button testID={test.Button} onPress={leave}>
            {button}
          </Button>
        }
      >
        <Outcome picture={picture} title={title}>
          {text}
        </Outcome>
        {children}
      </ActionPage>
    </NavigationContainer>
  );
}
