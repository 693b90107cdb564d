/*
 * Defines the action that asks the server to start a password reset, and what the customer is told
 * afterwards. Send either completes or throws; the other handlers turn that outcome into a message
 * or a crash report.
 */
import { captureException } from '@/core/crash';
import { refused } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { showDialog } from '@/core/platform/dialog';
import { defineAction, sayUnconfirmed } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { ResetPasswordDocument } from './resetPassword.generated';

/**
 * Anchored at both ends, so a longer message that merely begins this way gets the general text.
 */
const UNKNOWN_CUSTOMER = /^(GraphQL error: )?Entity not found by auth-provider$/;

const explain = (error: unknown) =>
  error instanceof Error && UNKNOWN_CUSTOMER.test(error.message)
    ? "Sorry, we don't recognise these details. Please try again."
    : 'Something went wrong, please try again later.';

/** Sends an e-mail with a link to a new password. Its subject is always "customer". */
export const passwordReset = defineAction({
  async send(variables: { accountNumber: string; email: string }) {
    // Apollo passes the context on to its links; the request then carries a castle-token header.
    const context = { withCastleToken: true };
    const { data } = await client.mutate({ mutation: ResetPasswordDocument, variables, context });
    // Missing data also ends here, since undefined isn't "DONE".
    if (data?.startPasswordReset.status !== 'DONE') throw refused('The password reset was not started');
    return {};
  },
  onDone() {
    const message = 'We have sent you an email with a link to reset your password.';
    void showDialog({ title: 'Password reset', message });
  },
  onFailed(error) {
    captureException(error, {
      tags: { namespace: 'auth' },
      contexts: { extra: { stage: 'ResetPasswordScreen -> handleSubmit' } },
    });
  },
  // An unconfirmed request may have worked, so it isn't called a failure.
  onUntold(outcome) {
    if (outcome.status === 'refused') void InfoAlert('Password reset failed', explain(outcome.error));
    if (outcome.status === 'unconfirmed') void sayUnconfirmed(`an email was sent to ${outcome.input.email}`);
  },
});
