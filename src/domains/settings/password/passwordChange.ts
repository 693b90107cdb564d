import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { confirmed, statusOf } from '@/core/graphql/changes';
import { verifyPassword } from '@/auth/password/verifyPassword';
import { client } from '@/core/graphql/client';
import { getSession } from '@/core/session/onLogout';
import { defineAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { ChangePasswordDocument } from './password.generated';

export const ERROR_TYPES = {
  TOKEN_EXPIRED: 'token_expired',
  TOKEN_INVALID: 'token_invalid',
  TOKEN_MISSING: 'token_missing',
  UNAUTHORIZED: 'Unauthorized.',
  NEW_PASSWORD_TOO_WEAK: 'new_password_too_weak',
  CURRENT_PASSWORD_INCORRECT: 'password_incorrect',
} as const;

export const SUCCESS_MESSAGE = 'Your password has been updated.';
export const CURRENT_PASSWORD_INCORRECT_MESSAGE =
  'Your current password is incorrect. Please check and try again.';

const EITHER_PASSWORD =
  'We don’t know whether it was saved. When you need your password, try the new one first, and then the old one.';

type Text = readonly [title: string, message: string];

const LOG_IN_AGAIN: Text = ['Oops!', 'It’s time to log in again.'];

const texts: Partial<Record<string, Text>> = {
  [ERROR_TYPES.TOKEN_EXPIRED]: LOG_IN_AGAIN,
  [ERROR_TYPES.TOKEN_INVALID]: LOG_IN_AGAIN,
  [ERROR_TYPES.TOKEN_MISSING]: LOG_IN_AGAIN,
  [ERROR_TYPES.UNAUTHORIZED]: LOG_IN_AGAIN,
  [ERROR_TYPES.NEW_PASSWORD_TOO_WEAK]: [
    'Your new password is not strong enough.',
    'Please check your password meets all requirements.',
  ],
  [ERROR_TYPES.CURRENT_PASSWORD_INCORRECT]: ['Oops!', CURRENT_PASSWORD_INCORRECT_MESSAGE],
};

function explain(error: unknown): Text {
  const code = CombinedGraphQLErrors.is(error) ? error.errors[0]?.extensions?.message : undefined;
  return texts[String(code)] ?? ['Oops!', 'We’re having some trouble. Please try again later.'];
}

type Change = { currentPassword: string; newPassword: string };

/** Changes the password. A customer has one, so its subject is always "customer". */
export const passwordChange = defineAction({
  async send(variables: Change) {
    const session = getSession();
    try {
      const { data } = await client.mutate({ mutation: ChangePasswordDocument, variables });
      confirmed(data?.changePassword ?? true);
    } catch (error) {
      // After a lost response the new password may be valid. It isn't tried after a refusal: each wrong password counts
      // as a failed login. After a log-out, it would count for the next customer.
      if (statusOf(error) === 'refused' || session !== getSession()) throw error;
      await verifyPassword(variables.newPassword).catch(() => {
        throw error;
      });
    }
    return {};
  },
  withoutSecrets: () => ({ currentPassword: '', newPassword: '' }),
  // Told wherever the customer is, since the next login needs the right password.
  onDone: () => void InfoAlert('Success!', SUCCESS_MESSAGE),
  onUntold(outcome) {
    if (outcome.status === 'refused') void InfoAlert(...explain(outcome.error));
    if (outcome.status === 'unconfirmed') void InfoAlert('New password not confirmed', EITHER_PASSWORD);
  },
});
