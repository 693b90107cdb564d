export { HomeInsuranceQuoteScreen } from './quotes/quoteScreens';
export { HomeInsuranceRenewalDateScreen } from './renewal-date/HomeInsuranceRenewalDateScreen';
export { InsuranceServicesNavigation } from './routes';
