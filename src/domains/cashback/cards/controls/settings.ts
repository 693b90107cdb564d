/*
 * Maps each card setting to its two mutations, the test that reads it and the words for a failure,
 * then saves and checks changes through that table. `save` sends the mutation for the wanted
 * direction and judges it by the state in the response. `checkSaved` changes nothing and only
 * reads the state afresh. `cardSetting` uses the two as its send and check steps.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { confirmed, refused } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import {
  CashbackDisableMagstripeDocument,
  CashbackEnableMagstripeDocument,
  CbcBlockCardDocument,
  CbcDisableAtmWithdrawalsDocument,
  CbcDisableContactlessDocument,
  CbcEnableAtmWithdrawalsDocument,
  CbcEnableContactlessDocument,
  CbcUnblockCardDocument,
  GetCbcCardSettingsDocument,
  type CardSettingsFragment,
} from './controls.generated';

type Switch = TypedDocumentNode<{ card: CardSettingsFragment | null }, { cardID: string }>;

type Setting = {
  /**
   * Serves both directions, since its result is compared with the wanted state.
   */
  isOn: (card: CardSettingsFragment) => boolean;
  on: Switch;
  off: Switch;
  /** Completes the error message "We couldn’t …". */
  toTurnOn: string;
  toTurnOff: string;
};

type SettingName = 'block' | 'atmWithdrawals' | 'contactless' | 'magstripe';
export type Change = { cardId: string; setting: SettingName; isOn: boolean };

export const settings: Record<SettingName, Setting> = {
  block: {
    isOn: ({ blocked }) => blocked,
    on: CbcBlockCardDocument,
    off: CbcUnblockCardDocument,
    toTurnOn: 'block your card',
    toTurnOff: 'unblock your card',
  },
  atmWithdrawals: {
    // `flags` may be null. `Boolean` turns the resulting undefined into false, so such a card
    // counts as off.
    isOn: ({ flags }) => Boolean(flags?.atmWithdrawalsEnabled),
    on: CbcEnableAtmWithdrawalsDocument,
    off: CbcDisableAtmWithdrawalsDocument,
    toTurnOn: 'enable ATM withdrawals',
    toTurnOff: 'disable ATM withdrawals',
  },
  contactless: {
    isOn: ({ flags }) => Boolean(flags?.contactlessEnabled),
    on: CbcEnableContactlessDocument,
    off: CbcDisableContactlessDocument,
    toTurnOn: 'enable contactless payments',
    toTurnOff: 'disable contactless payments',
  },
  /** Payments by swipe, by manual entry and over the phone. */
  magstripe: {
    isOn: ({ flags }) => Boolean(flags?.magstripeEnabled),
    on: CashbackEnableMagstripeDocument,
    off: CashbackDisableMagstripeDocument,
    toTurnOn: 'enable higher-risk payments',
    toTurnOff: 'disable higher-risk payments',
  },
};

const context = { withCastleToken: true };

/** Changes a card's setting. The response updates the cache, and with it every screen that shows the card. */
export async function save({ cardId, setting, isOn }: Change) {
  const mutation = settings[setting][isOn ? 'on' : 'off'];
  const { data } = await client.mutate({ mutation, variables: { cardID: cardId }, context });
  // A response without an error isn't enough. If contactless should go on and `contactlessEnabled`
  // comes back false, then false !== true and the change is thrown as refused.
  if (settings[setting].isOn(confirmed(data?.card)) !== isOn) throw refused('Nothing has changed');
  return {};
}

/** Asks the API whether a card has the setting. */
export async function checkSaved({ cardId, setting, isOn }: Change) {
  // The cache could still hold the state from before the change, so the network is asked.
  const { data } = await client.query({
    query: GetCbcCardSettingsDocument,
    variables: { cardId },
    fetchPolicy: 'network-only',
    context,
  });
  // An empty object means that the setting stands as asked, undefined that it doesn't or that no
  // card came back.
  return data?.card && settings[setting].isOn(data.card) === isOn ? {} : undefined;
}
