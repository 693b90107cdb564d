import { route } from '@/app/navigation/route';

export const InsuranceRoutes = {
  BoilerInsurancePolicyList: route('BoilerInsurancePolicyList'),
  BoilerInsurancePolicyDetails: route('BoilerInsurancePolicyDetails'),
  BoilerInsuranceQuote: route('BoilerInsuranceQuote'),
  OstranaInsurancePolicyList: route('OstranaInsurancePolicyList'),
  OstranaInsurancePolicyDetails: route('OstranaInsurancePolicyDetails'),
  OstranaInsuranceQuote: route('OstranaInsuranceQuote'),
  VelmontInsurancePolicyList: route('VelmontInsurancePolicyList'),
  VelmontInsurancePolicyDetails: route('VelmontInsurancePolicyDetails'),
  VelmontInsuranceQuote: route('VelmontInsuranceQuote'),
  HomeInsurancePolicyList: route('HomeInsurancePolicyList'),
  HomeInsurancePolicyDetails: route('HomeInsurancePolicyDetails'),
  HomeInsuranceQuote: route('HomeInsuranceQuote'),
  PolicyDocument: route('PolicyDocument'),
  PolicySettings: route('PolicySettings'),
  InsuranceServices: route('InsuranceServices'),
};

export default InsuranceRoutes;
