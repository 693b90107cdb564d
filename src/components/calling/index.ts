export { callCustomerServices, callNumber, sanitizeNumber } from './callNumber';
export { openURL } from './openURL';
