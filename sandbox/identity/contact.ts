import { customerData } from '../core/world';

/** How the supplier reaches a customer. */
export const contactData = customerData(({ mobile }) => ({ mobile }));
