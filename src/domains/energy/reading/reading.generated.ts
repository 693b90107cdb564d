/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * For ordinary meters, where the input carries a list with one value for each register.
 */
export type EnergyMrSubmitMeterReadingMutationVariables = Exact<{
  input: Types.EnergyMrSubmitMeterReadingInput;
}>;


/**
 * Null is possible for the whole answer and for success within it, so the caller reads it with
 * optional chaining and must not take a missing value for success.
 */
export type EnergyMrSubmitMeterReadingMutation = { energyMRSubmitMeterReading: { success: boolean | null } | null };

/**
 * For FIT meters, whose input carries a single reading instead of a list of registers.
 */
export type EnergyMrSubmitFitMeterReadingMutationVariables = Exact<{
  input: Types.EnergyMrSubmitFitMeterReadingInput;
}>;


/**
 * Has the same shape under another field name, so each mutation's answer has to be read by its own
 * name.
 */
export type EnergyMrSubmitFitMeterReadingMutation = { energyMRSubmitFitMeterReading: { success: boolean | null } | null };


/**
 * The cast is not checked against the query text, so the two have to change together.
 */
export const EnergyMrSubmitMeterReadingDocument = gql`
    mutation EnergyMrSubmitMeterReading($input: EnergyMRSubmitMeterReadingInput!) {
  energyMRSubmitMeterReading(input: $input) {
    success
  }
}
    ` as unknown as DocumentNode<EnergyMrSubmitMeterReadingMutation, EnergyMrSubmitMeterReadingMutationVariables>;
/**
 * Chosen by submit in meterReading.ts when the first register's id is FIT_METER.
 */
export const EnergyMrSubmitFitMeterReadingDocument = gql`
    mutation EnergyMrSubmitFitMeterReading($input: EnergyMRSubmitFitMeterReadingInput!) {
  energyMRSubmitFitMeterReading(input: $input) {
    success
  }
}
    ` as unknown as DocumentNode<EnergyMrSubmitFitMeterReadingMutation, EnergyMrSubmitFitMeterReadingMutationVariables>;
