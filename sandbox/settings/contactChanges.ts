/*
 * Lets a customer change the email address, password and phone numbers of their account. Each
 * resolver checks its input first and throws an ApiError before it writes anything, so a refused
 * change leaves the contact data as it was. A password or number takes effect at once. An email
 * address waits in `pendingEmail` until the callback behind the emailed link moves it into
 * `email`. The four resolvers leave as one object, which is spread into the Mutation resolvers.
 */
import { ApiError } from '../core/graphql';
import type { Resolver } from '../core/service';
import { emailLinks, emails } from '../emails/data';
import { contactData } from '../identity/contact';

/** An error with `problems`, which the app shows to the customer. */
const refused = (...problems: string[]) =>
  new ApiError('The change was refused', 'BAD_USER_INPUT', { exception: { problems } });

/**
 * Brings a number into national form with a leading 0. "+44 7700 900123" becomes "447700900123"
 * and then "07700900123". The optional 0 in the pattern covers "+44 (0)7700 900123", which would
 * otherwise end up with two zeros in front. A number that starts with 0 already only loses its
 * spaces and signs.
 */
const digitsOf = (number: string) => number.replaceAll(/\D/g, '').replace(/^440?/, '0');

const requestEmailChange: Resolver = (_, { email }, { world, customer }) => {
  const contact = contactData(world, customer);
  const isTaken = world.customers.some(
    (other) => other !== customer && contactData(world, other).email.toLowerCase() === email.toLowerCase(),
  );
  if (isTaken) throw refused('This email address belongs to another account.');
  // The old address stays in `email` for now. A second request replaces this whole object, so at
  // most one address is pending per customer.
  contact.pendingEmail = { address: email, isExpired: false };
  const path = emailLinks(world).add(() => {
    // The callback keeps the `email` of its own request, and compares it with what is pending when
    // it runs. If a customer asks for address A and then for B, the link for A finds B here,
    // returns this text and changes nothing.
    if (contact.pendingEmail?.address !== email) return 'Another address was entered since.';
    contact.email = email;
    contact.pendingEmail = undefined;
    return 'Your email address is confirmed.';
  });
  emails(world).send({
    to: email,
    subject: 'Confirm your email address',
    text: "You've asked us to write to this address from now on. If it wasn't you, do nothing.",
    link: { label: 'Confirm this address', path },
  });
  return true;
};

/** The identity service gives every refusal the code UNAUTHENTICATED. `message` says what is wrong. */
const passwordRefused = (message: string) =>
  new ApiError('The password was not changed', 'UNAUTHENTICATED', { message });

const changePassword: Resolver = (_, { currentPassword, newPassword }, { world, customer }) => {
  const contact = contactData(world, customer);
  // The current password is checked before the new one, so a request that is wrong in both ways
  // gets `password_incorrect`.
  if (currentPassword !== contact.password) throw passwordRefused('password_incorrect');
  // All four rules must hold: a small letter, a capital, a digit and at least eight characters.
  // "Abcdefg1" passes with exactly eight, while "abcdefg1" fails for want of a capital. The
  // patterns have no anchors, so longer passwords and other signs are fine.
  const isStrong = [/[a-z]/, /[A-Z]/, /\d/, /.{8}/].every((rule) => rule.test(newPassword));
  if (!isStrong) throw passwordRefused('new_password_too_weak');
  contact.password = newPassword;
  return true;
};

/**
 * Builds the resolver for one kind of number. `kind` names both the argument that is read and the
 * contact field that is written, so the two must keep the same name.
 */
const changeNumber =
  (kind: 'mobile' | 'landline'): Resolver =>
  (_, given, { world, customer }) => {
    if (given.accountId !== customer.id) throw new ApiError('Not your account', 'FORBIDDEN');
    const number = digitsOf(given[kind]);
    // Ten or eleven digits in all, the first a 0. The test needs the output of `digitsOf`, since
    // spaces or a leading +44 in the raw input would fail it.
    if (!/^0\d{9,10}$/.test(number)) throw refused("This doesn't look like a UK number.");
    // Stored with one space after the fifth digit, whatever spacing was typed: "07700900123"
    // becomes "07700 900123".
    contactData(world, customer)[kind] = `${number.slice(0, 5)} ${number.slice(5)}`;
    return true;
  };

export const contactChanges = {
  requestEmailChange,
  changePassword,
  changeMobile: changeNumber('mobile'),
  updateLandline: changeNumber('landline'),
};
