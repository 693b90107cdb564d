/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type EnergyMrMeterReadHistoryQueryVariables = Exact<{
  input: Types.EnergyMrMeterReadHistoryInput;
}>;


export type EnergyMrMeterReadHistoryQuery = { energyMRMeterReadHistory: { readsHistory: Array<{ readId: string, readDate: string, source: Types.EnergyMrMeterReadSource, isEstimated: boolean, isSuppressed: boolean, state: string, registerReading: Array<{ registerId: string, value: string }> } | null> | null, pagination: { nextToken: string | null } | null } | null };

export const EnergyMrMeterReadHistoryDocument = operation<EnergyMrMeterReadHistoryQuery, EnergyMrMeterReadHistoryQueryVariables>("query EnergyMrMeterReadHistory($input: EnergyMRMeterReadHistoryInput!) {\n  energyMRMeterReadHistory(input: $input) {\n    readsHistory {\n      readId\n      readDate\n      source\n      isEstimated\n      isSuppressed\n      state\n      registerReading {\n        registerId\n        value\n      }\n    }\n    pagination {\n      nextToken\n    }\n  }\n}");
export const useEnergyMrMeterReadHistoryQuery = queryHook(EnergyMrMeterReadHistoryDocument);
export const useEnergyMrMeterReadHistoryLazyQuery = lazyQueryHook(EnergyMrMeterReadHistoryDocument);