/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { mutationHook, operation } from '@/core/graphql/operations';
export type EnergyMrSubmitMeterReadingMutationVariables = Exact<{
  input: Types.EnergyMrSubmitMeterReadingInput;
}>;


export type EnergyMrSubmitMeterReadingMutation = { energyMRSubmitMeterReading: { success: boolean | null } | null };

export type EnergyMrSubmitFitMeterReadingMutationVariables = Exact<{
  input: Types.EnergyMrSubmitFitMeterReadingInput;
}>;


export type EnergyMrSubmitFitMeterReadingMutation = { energyMRSubmitFitMeterReading: { success: boolean | null } | null };

export const EnergyMrSubmitMeterReadingDocument = operation<EnergyMrSubmitMeterReadingMutation, EnergyMrSubmitMeterReadingMutationVariables>("mutation EnergyMrSubmitMeterReading($input: EnergyMRSubmitMeterReadingInput!) {\n  energyMRSubmitMeterReading(input: $input) {\n    success\n  }\n}");
export const useEnergyMrSubmitMeterReadingMutation = mutationHook(EnergyMrSubmitMeterReadingDocument);

export const EnergyMrSubmitFitMeterReadingDocument = operation<EnergyMrSubmitFitMeterReadingMutation, EnergyMrSubmitFitMeterReadingMutationVariables>("mutation EnergyMrSubmitFitMeterReading($input: EnergyMRSubmitFitMeterReadingInput!) {\n  energyMRSubmitFitMeterReading(input: $input) {\n    success\n  }\n}");
export const useEnergyMrSubmitFitMeterReadingMutation = mutationHook(EnergyMrSubmitFitMeterReadingDocument);