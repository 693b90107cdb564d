export { HomeInsuranceQuoteScreen } from './quotes/quoteScreens';
export { HomeInsuranceRenewalDateScreen } from './renewal-date/HomeInsuranceRenewalDateScreen';
export { InsuranceRoutes } from './routeNames';
export { InsuranceServicesNavigation } from './routes';
