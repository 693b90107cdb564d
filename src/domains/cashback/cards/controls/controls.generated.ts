/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../../../core/graphql/schema.generated';

import { queryHook } from '@/core/graphql/operations';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '@apollo/client';
/**
 * The query spells its variable `cardId`, while the mutations below use `cardID`. The two aren't
 * interchangeable, since each document declares only its own spelling.
 */
export type GetCbcCardSettingsQueryVariables = Exact<{
  cardId: string;
}>;


/**
 * Both `card` and `flags` may be null, so a reader has to settle what a missing flag means. The
 * `isOn` tests in `settings.ts` count it as off.
 */
export type GetCbcCardSettingsQuery = { card: { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null } | null };

/**
 * Each mutation takes this same single variable, which lets one `Switch` type in `settings.ts`
 * stand for all of them.
 */
export type CbcBlockCardMutationVariables = Exact<{
  cardID: string;
}>;


/**
 * Has the same shape as the query's result, because each mutation selects the same fragment under
 * the alias `card`. One `isOn` test can therefore read a mutation's response as well as a fetched
 * card.
 */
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

/**
 * The part of a card that the switches read. `blocked` stands on the card itself, while the other
 * three settings sit inside the nullable `flags`.
 */
export type CardSettingsFragment = { id: string, blocked: boolean, flags: { atmWithdrawalsEnabled: boolean, contactlessEnabled: boolean, magstripeEnabled: boolean } | null };

/**
 * Selected by the query and by each mutation, so a field added here is fetched by all of them.
 * With Apollo's default cache keys, `id` and the type name tie a mutation's response to the card
 * that is already cached, so dropping `id` would keep screens from updating.
 */
export const CardSettingsFragmentDoc = gql`
    fragment CardSettings on CbcCard {
  id
  blocked
  flags {
    atmWithdrawalsEnabled
    contactlessEnabled
    magstripeEnabled
  }
}
    ` as unknown as DocumentNode<CardSettingsFragment, unknown>;
/**
 * The fragment's definition has to be appended, or `...CardSettings` would name an unknown
 * fragment. The cast sets the result and variable types by hand, so the compiler doesn't compare
 * them with the query's text.
 */
export const GetCbcCardSettingsDocument = gql`
    query GetCbcCardSettings($cardId: ID!) {
  card: cbcCard(cardId: $cardId) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<GetCbcCardSettingsQuery, GetCbcCardSettingsQueryVariables>;
/**
 * The alias `card` hides the field's own name, so callers read `data.card` whichever mutation they
 * sent.
 */
export const CbcBlockCardDocument = gql`
    mutation CbcBlockCard($cardID: ID!) {
  card: cbcBlockCard(cardID: $cardID) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<CbcBlockCardMutation, CbcBlockCardMutationVariables>;
/**
 * A separate mutation from blocking, since neither takes an on/off argument. Swapping the two
 * documents would still compile, as their types have the same shape.
 */
export const CbcUnblockCardDocument = gql`
    mutation CbcUnblockCard($cardID: ID!) {
  card: cbcUnblockCard(cardID: $cardID) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<CbcUnblockCardMutation, CbcUnblockCardMutationVariables>;
/**
 * Sends the card's id alone, so the direction lies in the choice of document. `save` accepts the
 * result when `flags.atmWithdrawalsEnabled` comes back true.
 */
export const CbcEnableAtmWithdrawalsDocument = gql`
    mutation CbcEnableAtmWithdrawals($cardID: ID!) {
  card: cbcEnableAtmWithdrawals(cardID: $cardID) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<CbcEnableAtmWithdrawalsMutation, CbcEnableAtmWithdrawalsMutationVariables>;
export const CbcDisableAtmWithdrawalsDocument = gql`
    mutation CbcDisableAtmWithdrawals($cardID: ID!) {
  card: cbcDisableAtmWithdrawals(cardID: $cardID) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<CbcDisableAtmWithdrawalsMutation, CbcDisableAtmWithdrawalsMutationVariables>;
export const CbcEnableContactlessDocument = gql`
    mutation CbcEnableContactless($cardID: ID!) {
  card: cbcEnableContactless(cardID: $cardID) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<CbcEnableContactlessMutation, CbcEnableContactlessMutationVariables>;
export const CbcDisableContactlessDocument = gql`
    mutation CbcDisableContactless($cardID: ID!) {
  card: cbcDisableContactless(cardID: $cardID) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<CbcDisableContactlessMutation, CbcDisableContactlessMutationVariables>;
/**
 * The operation is called `CashbackEnableMagstripe`, unlike its neighbours, but the field it calls
 * is `cbcEnableMagstripe`. The field decides what is run, while the operation name labels the
 * request.
 */
export const CashbackEnableMagstripeDocument = gql`
    mutation CashbackEnableMagstripe($cardID: ID!) {
  card: cbcEnableMagstripe(cardID: $cardID) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<CashbackEnableMagstripeMutation, CashbackEnableMagstripeMutationVariables>;
export const CashbackDisableMagstripeDocument = gql`
    mutation CashbackDisableMagstripe($cardID: ID!) {
  card: cbcDisableMagstripe(cardID: $cardID) {
    ...CardSettings
  }
}
    ${CardSettingsFragmentDoc}` as unknown as DocumentNode<CashbackDisableMagstripeMutation, CashbackDisableMagstripeMutationVariables>;
/**
 * Built from the same document that `checkSaved` sends, so the hook and the check ask for the same
 * fields.
 */
export const useGetCbcCardSettingsQuery = queryHook(GetCbcCardSettingsDocument);
