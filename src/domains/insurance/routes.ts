import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { InsuranceRoutes } from './routeNames';

export const InsuranceServicesNavigation: RouteEntry[] = [
  {
    name: InsuranceRoutes.InsuranceServices,
    getComponent: () => NotBuiltScreen,
    link: 'insurance',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsurancePolicyList,
    getComponent: () => NotBuiltScreen,
    link: 'insurance/boiler_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsurancePolicyDetails,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsuranceQuote,
    getComponent: () => NotBuiltScreen,
    link: 'insurance/boiler_insurance/quote',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsurancePolicyList,
    getComponent: () => NotBuiltScreen,
    link: 'insurance/ostrana_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsurancePolicyDetails,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsuranceQuote,
    getComponent: () => NotBuiltScreen,
    link: 'insurance/ostrana_insurance/quote',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsurancePolicyList,
    getComponent: () => NotBuiltScreen,
    link: 'insurance/velmont_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsurancePolicyDetails,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsuranceQuote,
    getComponent: () => NotBuiltScreen,
    link: 'insurance/velmont_insurance/quote',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsurancePolicyList,
    getComponent: () => NotBuiltScreen,
    link: 'insurance/home_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsurancePolicyDetails,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsuranceQuote,
    getComponent: () => NotBuiltScreen,
    link: 'insurance/home_insurance/quote',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.PolicyDocument,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: InsuranceRoutes.PolicySettings,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.Services,
  },
];
