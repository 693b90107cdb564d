import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { InsuranceRoutes } from './routeNames';

export const InsuranceServicesNavigation: RouteEntry[] = [
  {
    name: InsuranceRoutes.InsuranceServices,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsurancePolicyList,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance/boiler_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsurancePolicyDetails,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsuranceQuote,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance/boiler_insurance/quote',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsurancePolicyList,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance/ostrana_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsurancePolicyDetails,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsuranceQuote,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance/ostrana_insurance/quote',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsurancePolicyList,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance/velmont_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsurancePolicyDetails,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsuranceQuote,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance/velmont_insurance/quote',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsurancePolicyList,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance/home_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsurancePolicyDetails,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsuranceQuote,
    get component() {
      return NotBuiltScreen;
    },
    link: 'insurance/home_insurance/quote',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.PolicyDocument,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: InsuranceRoutes.PolicySettings,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Services,
  },
];
