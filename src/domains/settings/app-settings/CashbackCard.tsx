import { BubbleKit } from '@/components/bubble-kit';
import { useCardAlerts } from './useCardAlerts';

/** Alerts of the cashback card, which the account keeps and the phone has to allow. */
export function CashbackCard({ isAllowed }: { isAllowed: boolean }) {
  const { isOn, change } = useCardAlerts();
  return (
    <BubbleKit.Row.Toggle
      title="Push notifications"
      subtitle="Receive alerts for all cashback card transactions, including prompts to approve online purchases"
      checked={isOn}
      disabled={!isAllowed}
      onPress={change}
    />
  );
}
