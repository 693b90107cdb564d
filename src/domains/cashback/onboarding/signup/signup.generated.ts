/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type CbcAccountInformationQueryVariables = Exact<{ [key: string]: never; }>;


export type CbcAccountInformationQuery = { cbcAccountInformation: { monthsExemptFromCharges: number | null, accountHolders: Array<{ id: string, title: string | null, firstName: string, lastName: string, dateOfBirth: string, email: string | null, mobile: string | null }> | null, address: { lines: Array<string>, postcode: string } | null } | null };

export type CbcCanOrderWalletQueryVariables = Exact<{ [key: string]: never; }>;


export type CbcCanOrderWalletQuery = { cbcCanOrderWallet: { canOrderWallet: boolean, reason: Types.CbcCanOrderWalletReason | null } };

export type GetCbcRetailersQueryVariables = Exact<{ [key: string]: never; }>;


export type GetCbcRetailersQuery = { retailers: Array<{ id: string, name: string, percentage: string, logo: string | null }> | null };

export type CreateServiceOrderMutationVariables = Exact<{
  cardHolders: Array<Types.CbcCardHolderInput> | Types.CbcCardHolderInput;
  source: Types.CbcOrderSourceInput;
}>;


export type CreateServiceOrderMutation = { createServiceOrder: { id: string } | null };

export const CbcAccountInformationDocument = operation<CbcAccountInformationQuery, CbcAccountInformationQueryVariables>("query CbcAccountInformation { cbcAccountInformation { monthsExemptFromCharges accountHolders { id title firstName lastName dateOfBirth email mobile __typename } address { lines postcode __typename } __typename } }");
export const useCbcAccountInformationQuery = queryHook(CbcAccountInformationDocument);

export const CbcCanOrderWalletDocument = operation<CbcCanOrderWalletQuery, CbcCanOrderWalletQueryVariables>("query CbcCanOrderWallet { cbcCanOrderWallet { canOrderWallet reason __typename } }");
export const useCbcCanOrderWalletQuery = queryHook(CbcCanOrderWalletDocument);

export const GetCbcRetailersDocument = operation<GetCbcRetailersQuery, GetCbcRetailersQueryVariables>("query GetCBCRetailers { retailers: cbcListRetailers { id name percentage logo __typename } }");
export const useGetCbcRetailersQuery = queryHook(GetCbcRetailersDocument);

export const CreateServiceOrderDocument = operation<CreateServiceOrderMutation, CreateServiceOrderMutationVariables>("mutation CreateServiceOrder ( $cardHolders: [CbcCardHolderInput!]! $source: CbcOrderSourceInput! ) { createServiceOrder ( cardHolders: $cardHolders source: $source ) { id __typename } }");