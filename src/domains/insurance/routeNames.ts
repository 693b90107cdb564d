export const InsuranceRoutes = {
  BoilerInsurancePolicyList: 'BoilerInsurancePolicyList',
  BoilerInsurancePolicyDetails: 'BoilerInsurancePolicyDetails',
  BoilerInsuranceQuote: 'BoilerInsuranceQuote',
  OstranaInsurancePolicyList: 'OstranaInsurancePolicyList',
  OstranaInsurancePolicyDetails: 'OstranaInsurancePolicyDetails',
  OstranaInsuranceQuote: 'OstranaInsuranceQuote',
  VelmontInsurancePolicyList: 'VelmontInsurancePolicyList',
  VelmontInsurancePolicyDetails: 'VelmontInsurancePolicyDetails',
  VelmontInsuranceQuote: 'VelmontInsuranceQuote',
  HomeInsurancePolicyList: 'HomeInsurancePolicyList',
  HomeInsurancePolicyDetails: 'HomeInsurancePolicyDetails',
  HomeInsuranceQuote: 'HomeInsuranceQuote',
  PolicyDocument: 'PolicyDocument',
  PolicySettings: 'PolicySettings',
  InsuranceServices: 'InsuranceServices',
} as const;

export default InsuranceRoutes;
