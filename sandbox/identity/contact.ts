import { customerData } from '../core/world';

const streets = ['Larch Road', 'Mill Lane', 'Station Road', 'The Green', 'Orchard Close'];

/** A customer's contact details and password. Changes in the app are stored here. */
export const contactData = customerData(({ id, mobile, email, password }) => {
  const place = Number(id.slice(-2));
  return {
    mobile,
    email,
    password,
    /** A number from the range that is reserved for fiction. */
    landline: mobile ? `01632 9600${String(place).padStart(2, '0')}` : '',
    address: mobile ? `${place + 11} ${streets[place % streets.length]}, Larkford, LK${place} 4QV` : '',
    /** A new address, until the customer opens the link in the confirmation e-mail. */
    pendingEmail: undefined as { address: string; isExpired: boolean } | undefined,
  };
});
