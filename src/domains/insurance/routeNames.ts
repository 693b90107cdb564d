/*
 * Names the insurance screens and, where a screen takes parameters, ties their types to its name
 * through the type argument of route. The route table and the code that navigates share these
 * entries, so a name can't differ between them.
 */
import { route } from '@/core/navigation/route';

/**
 * The parameters are all strings. That includes isHome, where the text 'false' is truthy, so it
 * has to be compared with 'true' and not tested by itself.
 */
export const InsuranceRoutes = {
  BoilerInsurancePolicyList: route('BoilerInsurancePolicyList'),
  BoilerInsurancePolicyDetails: route<{ policyId: string }>('BoilerInsurancePolicyDetails'),
  BoilerInsuranceQuote: route<{ quoteId?: string; xsel?: string }>('BoilerInsuranceQuote'),
  OstranaInsurancePolicyList: route('OstranaInsurancePolicyList'),
  OstranaInsurancePolicyDetails: route<{ policyId: string }>('OstranaInsurancePolicyDetails'),
  OstranaInsuranceQuote: route<{ quoteId?: string }>('OstranaInsuranceQuote'),
  VelmontInsurancePolicyList: route('VelmontInsurancePolicyList'),
  VelmontInsurancePolicyDetails: route<{ policyId: string }>('VelmontInsurancePolicyDetails'),
  VelmontInsuranceQuote: route<{ quoteId?: string }>('VelmontInsuranceQuote'),
  HomeInsurancePolicyList: route('HomeInsurancePolicyList'),
  HomeInsurancePolicyDetails: route<{ policyId: string }>('HomeInsurancePolicyDetails'),
  HomeInsuranceQuote: route<{ quoteId?: string }>('HomeInsuranceQuote'),
  PolicyDocument: route<{ documentUrl: string; documentName: string }>('PolicyDocument'),
  PolicySettings: route<{ policyId: string; isHome: 'true' | 'false' }>('PolicySettings'),
  InsuranceServices: route('InsuranceServices'),
};
