/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { lazyQueryHook, mutationHook, operation, queryHook } from '@/core/graphql/operations';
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

export const GetCbcCardSettingsDocument = operation<GetCbcCardSettingsQuery, GetCbcCardSettingsQueryVariables>("query GetCbcCardSettings($cardId: ID!) {\n  card: cbcCard(cardId: $cardId) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useGetCbcCardSettingsQuery = queryHook(GetCbcCardSettingsDocument);
export const useGetCbcCardSettingsLazyQuery = lazyQueryHook(GetCbcCardSettingsDocument);

export const CbcBlockCardDocument = operation<CbcBlockCardMutation, CbcBlockCardMutationVariables>("mutation CbcBlockCard($cardID: ID!) {\n  card: cbcBlockCard(cardID: $cardID) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useCbcBlockCardMutation = mutationHook(CbcBlockCardDocument);

export const CbcUnblockCardDocument = operation<CbcUnblockCardMutation, CbcUnblockCardMutationVariables>("mutation CbcUnblockCard($cardID: ID!) {\n  card: cbcUnblockCard(cardID: $cardID) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useCbcUnblockCardMutation = mutationHook(CbcUnblockCardDocument);

export const CbcEnableAtmWithdrawalsDocument = operation<CbcEnableAtmWithdrawalsMutation, CbcEnableAtmWithdrawalsMutationVariables>("mutation CbcEnableAtmWithdrawals($cardID: ID!) {\n  card: cbcEnableAtmWithdrawals(cardID: $cardID) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useCbcEnableAtmWithdrawalsMutation = mutationHook(CbcEnableAtmWithdrawalsDocument);

export const CbcDisableAtmWithdrawalsDocument = operation<CbcDisableAtmWithdrawalsMutation, CbcDisableAtmWithdrawalsMutationVariables>("mutation CbcDisableAtmWithdrawals($cardID: ID!) {\n  card: cbcDisableAtmWithdrawals(cardID: $cardID) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useCbcDisableAtmWithdrawalsMutation = mutationHook(CbcDisableAtmWithdrawalsDocument);

export const CbcEnableContactlessDocument = operation<CbcEnableContactlessMutation, CbcEnableContactlessMutationVariables>("mutation CbcEnableContactless($cardID: ID!) {\n  card: cbcEnableContactless(cardID: $cardID) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useCbcEnableContactlessMutation = mutationHook(CbcEnableContactlessDocument);

export const CbcDisableContactlessDocument = operation<CbcDisableContactlessMutation, CbcDisableContactlessMutationVariables>("mutation CbcDisableContactless($cardID: ID!) {\n  card: cbcDisableContactless(cardID: $cardID) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useCbcDisableContactlessMutation = mutationHook(CbcDisableContactlessDocument);

export const CashbackEnableMagstripeDocument = operation<CashbackEnableMagstripeMutation, CashbackEnableMagstripeMutationVariables>("mutation CashbackEnableMagstripe($cardID: ID!) {\n  card: cbcEnableMagstripe(cardID: $cardID) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useCashbackEnableMagstripeMutation = mutationHook(CashbackEnableMagstripeDocument);

export const CashbackDisableMagstripeDocument = operation<CashbackDisableMagstripeMutation, CashbackDisableMagstripeMutationVariables>("mutation CashbackDisableMagstripe($cardID: ID!) {\n  card: cbcDisableMagstripe(cardID: $cardID) {\n    ...CardSettings\n  }\n}\nfragment CardSettings on CbcCard {\n  id\n  blocked\n  flags {\n    atmWithdrawalsEnabled\n    contactlessEnabled\n    magstripeEnabled\n  }\n}");
export const useCashbackDisableMagstripeMutation = mutationHook(CashbackDisableMagstripeDocument);