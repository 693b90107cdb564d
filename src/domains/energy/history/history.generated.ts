/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * `serviceId`, the filters and the page token all travel inside the one `input` object.
 */
export type EnergyMrMeterReadHistoryQueryVariables = Exact<{
  input: Types.EnergyMrMeterReadHistoryInput;
}>;


/**
 * The result, the list, its entries and the pagination can each be null, so `useMeterHistory`
 * filters the entries before use. `state` is a plain string, so the compiler doesn't check the
 * comparison with "REJECTED" in `isOutOfRange`.
 */
export type EnergyMrMeterReadHistoryQuery = { energyMRMeterReadHistory: { readsHistory: Array<{ readId: string, readDate: string, source: Types.EnergyMrMeterReadSource, isEstimated: boolean, isSuppressed: boolean, state: string, registerReading: Array<{ registerId: string, value: string }> } | null> | null, pagination: { nextToken: string | null } | null } | null };


/**
 * The cast through `unknown` means that the compiler can't compare this selection with the type
 * above. A field has to be changed in both.
 */
export const EnergyMrMeterReadHistoryDocument = gql`
    query EnergyMrMeterReadHistory($input: EnergyMRMeterReadHistoryInput!) {
  energyMRMeterReadHistory(input: $input) {
    readsHistory {
      readId
      readDate
      source
      isEstimated
      isSuppressed
      state
      registerReading {
        registerId
        value
      }
    }
    pagination {
      nextToken
    }
  }
}
    ` as unknown as DocumentNode<EnergyMrMeterReadHistoryQuery, EnergyMrMeterReadHistoryQueryVariables>;
export const useEnergyMrMeterReadHistoryQuery = queryHook(EnergyMrMeterReadHistoryDocument);
