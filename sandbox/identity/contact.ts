import { customerData } from '../core/world';

/** Streets of no town in particular. */
const streets = ['Larch Road', 'Mill Lane', 'Station Road', 'The Green', 'Orchard Close'];

/** How the supplier reaches a customer, and knows them again. What the customer changes is changed here. */
export const contactData = customerData(({ id, mobile, email, password }) => {
  const place = Number(id.slice(-2));
  return {
    mobile,
    email,
    password,
    /** The last digits of the landlines that are kept for plays and films. */
    landline: mobile ? `01632 9600${String(place).padStart(2, '0')}` : '',
    address: mobile ? `${place + 11} ${streets[place % streets.length]}, Larkford, LK${place} 4QV` : '',
    /** An address that waits for its owner to follow the link in an e-mail. */
    pendingEmail: undefined as { address: string; isExpired: boolean } | undefined,
  };
});
