import { ConfirmAlert } from '@/components/dialogs';
import { NavigationContainer } from '@/components/navigation-container';
import { useBankPage } from '@/components/payments';
import { ThreeDSecure2 } from '../three-d-secure/ThreeDSecure2';
import { autoTopUpSetup } from './autoTopUpSetup';
import type { useAutoTopUp } from './useAutoTopUp';

const askToStop = () =>
  ConfirmAlert('Stop the security check?', 'Your auto top up won’t be set up.', 'Stop', 'Carry on');

type Props = {
  title: string;
  setup: NonNullable<ReturnType<typeof useAutoTopUp>['setup']>;
  backToForm: () => void;
  onMissing: (error: Error) => void;
};

/**
 * The bank's check that the card is the customer's. If the customer stops it, no top-up is created, even if the bank
 * approves the card meanwhile.
 */
export function CardCheck({ title, setup, backToForm, onMissing }: Props) {
  const bank = useBankPage(autoTopUpSetup, setup.walletId, askToStop);
  return (
    <NavigationContainer title={title} scrollable={false} onGoBack={() => bank.goBack(backToForm)}>
      <ThreeDSecure2
        bank={bank}
        onStart={(browser) => bank.run({ ...setup, browser })}
        onMissing={onMissing}
      />
    </NavigationContainer>
  );
}
