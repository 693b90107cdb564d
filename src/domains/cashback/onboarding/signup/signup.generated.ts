/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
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

export const CbcAccountInformationDocument = operation<CbcAccountInformationQuery, CbcAccountInformationQueryVariables>("query CbcAccountInformation {\n  cbcAccountInformation {\n    monthsExemptFromCharges\n    accountHolders {\n      id\n      title\n      firstName\n      lastName\n      dateOfBirth\n      email\n      mobile\n    }\n    address {\n      lines\n      postcode\n    }\n  }\n}");
export const useCbcAccountInformationQuery = queryHook(CbcAccountInformationDocument);
export const useCbcAccountInformationLazyQuery = lazyQueryHook(CbcAccountInformationDocument);

export const CbcCanOrderWalletDocument = operation<CbcCanOrderWalletQuery, CbcCanOrderWalletQueryVariables>("query CbcCanOrderWallet {\n  cbcCanOrderWallet {\n    canOrderWallet\n    reason\n  }\n}");
export const useCbcCanOrderWalletQuery = queryHook(CbcCanOrderWalletDocument);
export const useCbcCanOrderWalletLazyQuery = lazyQueryHook(CbcCanOrderWalletDocument);

export const GetCbcRetailersDocument = operation<GetCbcRetailersQuery, GetCbcRetailersQueryVariables>("query GetCBCRetailers {\n  retailers: cbcListRetailers {\n    id\n    name\n    percentage\n    logo\n  }\n}");
export const useGetCbcRetailersQuery = queryHook(GetCbcRetailersDocument);
export const useGetCbcRetailersLazyQuery = lazyQueryHook(GetCbcRetailersDocument);

export const CreateServiceOrderDocument = operation<CreateServiceOrderMutation, CreateServiceOrderMutationVariables>("mutation CreateServiceOrder($cardHolders: [CbcCardHolderInput!]!, $source: CbcOrderSourceInput!) {\n  createServiceOrder(cardHolders: $cardHolders, source: $source) {\n    id\n  }\n}");
export const useCreateServiceOrderMutation = mutationHook(CreateServiceOrderDocument);