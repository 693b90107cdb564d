export { getBroadbandService, getDateObject, getServiceState, SERVICE_STATE } from './order/order';
export { BroadbandNavigation, FixedLineServicesNavigation } from './routes';
export { useGetServiceGroups } from './services/useGetServiceGroups';
