/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { operation } from '@/core/graphql/documents';
import { queryHook } from '@/core/graphql/operations';
export type GetCbcCardSettingsQueryVariables = Exact<{
  cardId: string;
}>;


export type GetCbcCardSettingsQuery = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CbcBlockCardMutationVariables = Exact<{
  cardID: string;
}>;


export type CbcBlockCardMutation = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CbcUnblockCardMutationVariables = Exact<{
  cardID: string;
}>;


export type CbcUnblockCardMutation = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CbcEnableAtmWithdrawalsMutationVariables = Exact<{
  cardID: string;
}>;


export type CbcEnableAtmWithdrawalsMutation = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CbcDisableAtmWithdrawalsMutationVariables = Exact<{
  cardID: string;
}>;


export type CbcDisableAtmWithdrawalsMutation = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CbcEnableContactlessMutationVariables = Exact<{
  cardID: string;
}>;


export type CbcEnableContactlessMutation = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CbcDisableContactlessMutationVariables = Exact<{
  cardID: string;
}>;


export type CbcDisableContactlessMutation = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CashbackEnableMagstripeMutationVariables = Exact<{
  cardID: string;
}>;


export type CashbackEnableMagstripeMutation = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CashbackDisableMagstripeMutationVariables = Exact<{
  cardID: string;
}>;


export type CashbackDisableMagstripeMutation = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

export type CardSettingsFragment = { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null };

export const GetCbcCardSettingsDocument = operation<GetCbcCardSettingsQuery, GetCbcCardSettingsQueryVariables>("query GetCbcCardSettings ( $cardId: ID! ) { card: cbcCard ( cardId: $cardId ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");
export const useGetCbcCardSettingsQuery = queryHook(GetCbcCardSettingsDocument);

export const CbcBlockCardDocument = operation<CbcBlockCardMutation, CbcBlockCardMutationVariables>("mutation CbcBlockCard ( $cardID: ID! ) { card: cbcBlockCard ( cardID: $cardID ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");

export const CbcUnblockCardDocument = operation<CbcUnblockCardMutation, CbcUnblockCardMutationVariables>("mutation CbcUnblockCard ( $cardID: ID! ) { card: cbcUnblockCard ( cardID: $cardID ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");

export const CbcEnableAtmWithdrawalsDocument = operation<CbcEnableAtmWithdrawalsMutation, CbcEnableAtmWithdrawalsMutationVariables>("mutation CbcEnableAtmWithdrawals ( $cardID: ID! ) { card: cbcEnableAtmWithdrawals ( cardID: $cardID ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");

export const CbcDisableAtmWithdrawalsDocument = operation<CbcDisableAtmWithdrawalsMutation, CbcDisableAtmWithdrawalsMutationVariables>("mutation CbcDisableAtmWithdrawals ( $cardID: ID! ) { card: cbcDisableAtmWithdrawals ( cardID: $cardID ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");

export const CbcEnableContactlessDocument = operation<CbcEnableContactlessMutation, CbcEnableContactlessMutationVariables>("mutation CbcEnableContactless ( $cardID: ID! ) { card: cbcEnableContactless ( cardID: $cardID ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");

export const CbcDisableContactlessDocument = operation<CbcDisableContactlessMutation, CbcDisableContactlessMutationVariables>("mutation CbcDisableContactless ( $cardID: ID! ) { card: cbcDisableContactless ( cardID: $cardID ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");

export const CashbackEnableMagstripeDocument = operation<CashbackEnableMagstripeMutation, CashbackEnableMagstripeMutationVariables>("mutation CashbackEnableMagstripe ( $cardID: ID! ) { card: cbcEnableMagstripe ( cardID: $cardID ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");

export const CashbackDisableMagstripeDocument = operation<CashbackDisableMagstripeMutation, CashbackDisableMagstripeMutationVariables>("mutation CashbackDisableMagstripe ( $cardID: ID! ) { card: cbcDisableMagstripe ( cardID: $cardID ) { ...CardSettings __typename } } fragment CardSettings on CbcCard { id blocked flags { atmWithdrawalsEnabled contactlessEnabled magstripeEnabled __typename } __typename }");