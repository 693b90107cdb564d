/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../app/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/app/graphql/operations';
/**
 * An empty object is what fits here, as the query takes no variables.
 */
export type EnergyMrAccountServicesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both tariff and prepay can be null, so a reader has to allow for each before comparing. The
 * three members differ only in __typename, which is why isPrepayService has to look at it.
 */
export type EnergyMrAccountServicesQuery = { energyMRAccountServices: Array<
    | { __typename: 'EnergyMRElectricityService', id: string, tariff: { prepay: boolean | null } | null }
    | { __typename: 'EnergyMRFitService', id: string, tariff: { prepay: boolean | null } | null }
    | { __typename: 'EnergyMRGasService', id: string, tariff: { prepay: boolean | null } | null }
  > };

/**
 * The compiler doesn't compare the query text with the type arguments, so a field added to one has
 * to be added to the other.
 */
export const EnergyMrAccountServicesDocument = operation<EnergyMrAccountServicesQuery, EnergyMrAccountServicesQueryVariables>("query EnergyMRAccountServices {\n  energyMRAccountServices {\n    __typename\n    id\n    tariff {\n      prepay\n    }\n  }\n}");
export const useEnergyMrAccountServicesQuery = queryHook(EnergyMrAccountServicesDocument);
export const useEnergyMrAccountServicesLazyQuery = lazyQueryHook(EnergyMrAccountServicesDocument);
