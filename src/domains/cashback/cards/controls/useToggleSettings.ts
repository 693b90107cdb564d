/*
 * Gives each card setting a hook that flips it. The hooks only describe their setting, and
 * `useToggle` does the work: it reads the current state with `isOn`, sends the opposite mutation
 * and compares the state in the response.
 */
import { InfoAlert } from '@/components/dialogs';
import {
  CashbackDisableMagstripeDocument,
  CashbackEnableMagstripeDocument,
  CbcBlockCardDocument,
  CbcDisableAtmWithdrawalsDocument,
  CbcDisableContactlessDocument,
  CbcEnableAtmWithdrawalsDocument,
  CbcEnableContactlessDocument,
  CbcUnblockCardDocument,
} from './controls.generated';
import { useToggle } from './useToggle';

export const useToggleBlockCard = () =>
  useToggle({
    // On means blocked here. A card with `blocked: false` gets the `on` mutation, and a failure
    // reads "We couldn’t block your card. Please try again."
    isOn: ({ blocked }) => blocked,
    on: CbcBlockCardDocument,
    off: CbcUnblockCardDocument,
    toTurnOn: 'block your card',
    toTurnOff: 'unblock your card',
  });

export const useToggleAtmWithdrawal = () =>
  useToggle({
    // Without `flags` the setting reads as off, so the toggle sends `on`.
    isOn: ({ flags }) => Boolean(flags?.atmWithdrawalsEnabled),
    on: CbcEnableAtmWithdrawalsDocument,
    off: CbcDisableAtmWithdrawalsDocument,
    toTurnOn: 'enable ATM withdrawals',
    toTurnOff: 'disable ATM withdrawals',
  });

export const useToggleContactless = () =>
  useToggle({
    isOn: ({ flags }) => Boolean(flags?.contactlessEnabled),
    on: CbcEnableContactlessDocument,
    off: CbcDisableContactlessDocument,
    toTurnOn: 'enable contactless payments',
    toTurnOff: 'disable contactless payments',
  });

/** Payments by swipe, by manual entry and over the phone. */
export const useToggleMagstripe = () =>
  useToggle({
    isOn: ({ flags }) => Boolean(flags?.magstripeEnabled),
    on: CashbackEnableMagstripeDocument,
    off: CashbackDisableMagstripeDocument,
    toTurnOn: 'enable higher-risk payments',
    toTurnOff: 'disable higher-risk payments',
    // Runs only when the response shows that the setting went from off to on, so switching it off
    // or failing opens no alert.
    onTurnedOn: () =>
      void InfoAlert(
        'Higher-risk payments',
        'To help protect you from fraud, swipe, manual entry and over the phone payments will only be enabled for the next 24 hours.',
      ),
  });
