import { useState } from 'react';
import { biometricsPrompt } from '@/auth/lock/devicePrompt';
import { InfoAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';
import type { Choice } from './paymentDecision';
import type { Challenge } from './useChallenge';

const messages = { accept: 'Approve payment', decline: 'Decline payment' };

/**
 * Opens the phone's unlock prompt before a decision is sent. If the phone has no screen lock, the account password is
 * needed.
 */
export function useCustomerCheck({ amount, merchantName }: Challenge, decide: (choice: Choice) => void) {
  const [passwordFor, setPasswordFor] = useState<Choice>();
  const [ask, isAsking] = usePromiseState(async (choice: Choice) => {
    const outcome = await biometricsPrompt(messages[choice], `${amount} at ${merchantName}`);
    if (outcome === 'accepted') decide(choice);
    if (outcome === 'refused') void InfoAlert('Authentication failed', 'Please try again');
    if (outcome === 'broken') setPasswordFor(choice);
  });
  return {
    ask: (choice: Choice) => void ask(choice),
    isAsking,
    passwordFor,
    endPassword: () => setPasswordFor(undefined),
  };
}
