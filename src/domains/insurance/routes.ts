/*
 * Maps the insurance route names to their screens, with a link path for the entries that can be
 * opened by one. The lists and quotes have a screen for each of the four products, while the
 * policy details share one. Apart from the policy document, the entries belong to the stack of the
 * Services tab.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { InsurancePolicyScreen } from './details/InsurancePolicyScreen';
import { PolicyDocumentScreen } from './details/PolicyDocumentScreen';
import { PolicySettingsScreen } from './details/PolicySettingsScreen';
import { InsuranceServicesScreen } from './hub/InsuranceServicesScreen';
import {
  BoilerInsurancePolicyListScreen,
  HomeInsurancePolicyListScreen,
  OstranaInsurancePolicyListScreen,
  VelmontInsurancePolicyListScreen,
} from './policies/policyListScreens';
import {
  BoilerInsuranceQuoteScreen,
  HomeInsuranceQuoteScreen,
  OstranaQuoteScreen,
  VelmontQuoteScreen,
} from './quotes/quoteScreens';
import { InsuranceRoutes } from './routeNames';

/**
 * The services screen, the lists and the quotes have a link. The details, the document and the
 * settings have none, and those are the routes whose parameters are required in InsuranceRoutes.
 */
export const InsuranceServicesNavigation: RouteEntry[] = [
  {
    name: InsuranceRoutes.InsuranceServices,
    getComponent: () => InsuranceServicesScreen,
    link: 'insurance',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsurancePolicyList,
    getComponent: () => BoilerInsurancePolicyListScreen,
    link: 'insurance/boiler_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsurancePolicyDetails,
    // The same component serves the details routes of all four products, and each of them passes
    // just a policyId. A change to this screen therefore shows for every product.
    getComponent: () => InsurancePolicyScreen,
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.BoilerInsuranceQuote,
    // The linkParams repeat the optional keys of this route's type in InsuranceRoutes, so the two
    // have to change together. Only this quote takes xsel as well; the other three have a quoteId
    // alone.
    getComponent: () => BoilerInsuranceQuoteScreen,
    link: 'insurance/boiler_insurance/quote',
    linkParams: ['quoteId', 'xsel'],
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsurancePolicyList,
    getComponent: () => OstranaInsurancePolicyListScreen,
    link: 'insurance/ostrana_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsurancePolicyDetails,
    getComponent: () => InsurancePolicyScreen,
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.OstranaInsuranceQuote,
    getComponent: () => OstranaQuoteScreen,
    link: 'insurance/ostrana_insurance/quote',
    linkParams: ['quoteId'],
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsurancePolicyList,
    getComponent: () => VelmontInsurancePolicyListScreen,
    link: 'insurance/velmont_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsurancePolicyDetails,
    getComponent: () => InsurancePolicyScreen,
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.VelmontInsuranceQuote,
    getComponent: () => VelmontQuoteScreen,
    link: 'insurance/velmont_insurance/quote',
    linkParams: ['quoteId'],
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsurancePolicyList,
    getComponent: () => HomeInsurancePolicyListScreen,
    link: 'insurance/home_insurance/policies',
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsurancePolicyDetails,
    getComponent: () => InsurancePolicyScreen,
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.HomeInsuranceQuote,
    getComponent: () => HomeInsuranceQuoteScreen,
    link: 'insurance/home_insurance/quote',
    linkParams: ['quoteId'],
    stack: TabRoutes.Services,
  },
  {
    name: InsuranceRoutes.PolicyDocument,
    // The one entry without a stack: the document is presented as a modal and isn't tied to the
    // Services tab.
    getComponent: () => PolicyDocumentScreen,
    options: { presentation: 'modal' },
  },
  {
    name: InsuranceRoutes.PolicySettings,
    getComponent: () => PolicySettingsScreen,
    stack: TabRoutes.Services,
  },
];
