export { callCustomerServices, callNumber } from './callNumber';
export { openURL } from './openURL';
