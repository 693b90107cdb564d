import { z } from 'zod';

export const PASSWORD_CRITERIAS = {
  LENGHT: 'Minimum 8 characters',
  UPPER_CASE: 'At least 1 uppercase character',
  LOWER_CASE: 'At least 1 lowercase character',
  NUMBER: 'At least 1 number',
} as const;
type Criteria = keyof typeof PASSWORD_CRITERIAS;

const tests: Record<Criteria, RegExp> = {
  LENGHT: /.{8}/s,
  UPPER_CASE: /[A-Z]/,
  LOWER_CASE: /[a-z]/,
  NUMBER: /[0-9]/,
};

/** The criteria in the order in which they are listed, and whether a password meets them. */
export const checkPassword = (password: string) =>
  (Object.keys(PASSWORD_CRITERIAS) as Criteria[]).map((key) => ({
    text: PASSWORD_CRITERIAS[key],
    isMet: tests[key].test(password),
  }));

export const passwordSchema = z
  .object({
    currentPassword: z.string().min(1, 'Please provide your current password'),
    // No message, since the list of criteria shows what is missing.
    newPassword: z
      .string()
      .refine((password) => checkPassword(password).every(({ isMet }) => isMet), { error: () => '' }),
    newPasswordRepeated: z.string().min(1, 'Please repeat your new password'),
  })
  .refine(({ newPassword, newPasswordRepeated }) => newPassword === newPasswordRepeated, {
    error: 'Password does not match',
    path: ['newPasswordRepeated'],
    // By default, this check would wait until all fields are valid.
    when: () => true,
  });
