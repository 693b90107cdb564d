/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
export type EnergyMrSubmitMeterReadingMutationVariables = Exact<{
  input: Types.EnergyMrSubmitMeterReadingInput;
}>;


export type EnergyMrSubmitMeterReadingMutation = { energyMRSubmitMeterReading: { success: boolean | null } | null };

export type EnergyMrSubmitFitMeterReadingMutationVariables = Exact<{
  input: Types.EnergyMrSubmitFitMeterReadingInput;
}>;


export type EnergyMrSubmitFitMeterReadingMutation = { energyMRSubmitFitMeterReading: { success: boolean | null } | null };

export const EnergyMrSubmitMeterReadingDocument = operation<EnergyMrSubmitMeterReadingMutation, EnergyMrSubmitMeterReadingMutationVariables>("mutation EnergyMrSubmitMeterReading ( $input: EnergyMRSubmitMeterReadingInput! ) { energyMRSubmitMeterReading ( input: $input ) { success __typename } }");

export const EnergyMrSubmitFitMeterReadingDocument = operation<EnergyMrSubmitFitMeterReadingMutation, EnergyMrSubmitFitMeterReadingMutationVariables>("mutation EnergyMrSubmitFitMeterReading ( $input: EnergyMRSubmitFitMeterReadingInput! ) { energyMRSubmitFitMeterReading ( input: $input ) { success __typename } }");