/*
 * Lists the meter, phone, broadband, insurance and support screens, each with a text expected on
 * it. A route can come twice with different customers, since what it shows depends on what they
 * hold: `InsuranceServices` offers policy details to Hana but a quote to Omar.
 */
import { policies } from '@sandbox/insurance/data';
import { sandbox, tryScreens } from './tryScreens';

/**
 * Looks up the id in the sandbox's data instead of fixing it here. It throws if Hana is gone or
 * has no `BOILER` policy.
 */
const boiler = () => {
  const hana = sandbox.world.customers.find(({ firstName }) => firstName === 'Hana')!;
  return policies(sandbox.world, hana).find(({ product }) => product === 'BOILER')!.id;
};

tryScreens('services', [
  { route: 'SubmitAReading', shows: 'View meter reading history' },
  { route: 'BroadbandServices', shows: 'Your broadband services' },
  { route: 'BroadbandServices', shows: 'Order confirmed', customer: 'Mei' },
  { route: 'HomePhoneServices', shows: 'Your home phone services' },
  { route: 'Contact', shows: 'Call' },
  { route: 'InsuranceServices', shows: 'View policy details', customer: 'Hana' },
  { route: 'InsuranceServices', shows: 'Get a quote', customer: 'Omar' },
  { route: 'HomeInsurancePolicyList', shows: /Station Road/, customer: 'Hana' },
  { route: 'BoilerInsurancePolicyList', shows: 'Get a quote', customer: 'Omar' },
  {
    route: 'BoilerInsurancePolicyDetails',
    shows: 'Make a claim',
    customer: 'Hana',
    // The lookup goes with `customer: 'Hana'` above, whose policy it finds, so change both
    // together.
    params: () => ({ policyId: boiler() }),
  },
  { route: 'HelpAndSupport', shows: 'When will my bill be ready?' },
  { route: 'SupportCallUs', shows: 'Pre-payment Emergency', params: () => ({}) },
  {
    route: 'SupportFAQCategory',
    shows: 'Smart meters',
    params: () => ({ faqCategoryID: 'energy', faqCategoryName: 'Energy' }),
  },
  {
    route: 'SupportArticle',
    shows: 'Was this article helpful?',
    params: () => ({ articleId: '5NUqieVlqXHMzFOlStmmRu' }),
  },
]);
