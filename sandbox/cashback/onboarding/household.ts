import type { Customer } from '../../customers';
import type { World } from '../../core/world';
import { contactData } from '../../identity/contact';
import { holderOf, type Holder } from '../data';

type Relative = Omit<Holder, 'id' | 'lastName' | 'dateOfBirth'> & { lastName?: string; born: string };

/** Other people on a customer's account. A child's birthday is relative to today, so that the child stays a child. */
const relatives: Partial<Record<string, readonly Relative[]>> = {
  'acc-1012': [
    {
      title: 'Mrs',
      firstName: 'Siobhán',
      lastName: 'O’Brien-Walsh',
      born: '1991-07-04',
      email: 'siobhan@example.com',
      mobile: '07700 900224',
    },
    { title: 'Mr', firstName: 'Theo', born: '15 years ago', email: '', mobile: '' },
    // Her date of birth isn't on the account.
    { title: 'Ms', firstName: 'Maeve', born: '', email: '', mobile: '' },
  ],
};

const birthday = (born: string, now: Date) => {
  const years = /^(\d+) years ago$/.exec(born)?.[1];
  return years ? `${now.getUTCFullYear() - Number(years)}-01-15` : born;
};

/** All people on a customer's account, the customer first. */
export function accountHolders(world: World, customer: Customer): Holder[] {
  const { email, mobile } = contactData(world, customer);
  const others = (relatives[customer.id] ?? []).map(({ born, ...relative }, place) => ({
    lastName: customer.lastName,
    ...relative,
    id: `${customer.id}-holder-${place + 2}`,
    dateOfBirth: birthday(born, world.startedAt),
  }));
  return [{ ...holderOf(customer), email, mobile }, ...others];
}

export function postalAddress(world: World, customer: Customer) {
  const parts = contactData(world, customer).address.split(', ');
  return parts.length > 1 ? { lines: parts.slice(0, -1), postcode: parts.at(-1)! } : null;
}
