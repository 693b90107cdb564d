export { ViewCardDetails } from './ViewCardDetails';
export { ViewPin } from './ViewPin';
