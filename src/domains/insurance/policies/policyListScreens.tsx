/*
 * Sets up the shared list screen for each kind of cover, with its texts and the offer for
 * customers without it. The types don't tie the product class to the offer, so each pair must be
 * kept matching by hand.
 */
import {
  BoilerCTA,
  NoHomeInsurancePolicies,
  NoOstranaInsurancePolicies,
  NoVelmontInsurancePolicies,
} from './InsuranceQuoteCTA';
import { PolicyListScreen } from './PolicyListScreen';

/**
 * The offer is only an element here. It mounts when the list turns out empty, so the boiler price
 * isn't requested for customers who have a policy.
 */
export const BoilerInsurancePolicyListScreen = () => (
  <PolicyListScreen
    productClass="Boiler"
    screenTitle="Boiler & Home Cover"
    listTitle="Your boiler & home cover policies"
    ctaScreen={<BoilerCTA />}
  />
);

export const HomeInsurancePolicyListScreen = () => (
  <PolicyListScreen
    productClass="Home"
    screenTitle="Home Insurance"
    listTitle="Your home insurance policies"
    ctaScreen={<NoHomeInsurancePolicies />}
  />
);

export const OstranaInsurancePolicyListScreen = () => (
  <PolicyListScreen
    productClass="Ostrana"
    screenTitle="Ostrana"
    listTitle="Your Ostrana policies"
    ctaScreen={<NoOstranaInsurancePolicies />}
  />
);

export const VelmontInsurancePolicyListScreen = () => (
  <PolicyListScreen
    productClass="Velmont"
    screenTitle="Velmont"
    listTitle="Your Velmont policies"
    ctaScreen={<NoVelmontInsurancePolicies />}
  />
);
