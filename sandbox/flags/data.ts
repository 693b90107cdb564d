import type { Customer } from '../customers';

export type Flags = Record<string, unknown>;

/** Flags for everybody, also before the login. For a missing flag, the app uses its own default. */
export const flagsForAll: Flags = {
  min_android_app_version: '1.0.0',
  min_ios_app_version: '1.0.0',
};

/** All features of the Cashback Card. */
const cashbackCard: Flags = {
  cashback_open_banking_consent: true,
  cashback_open_banking_top_up: true,
  cashback_google_wallet: true,
  cashback_apple_wallet: true,
  cashback_top_up_transaction_details: true,
  cashback_cardholder_details: true,
  cashback_transactions_pagination: true,
  cashback_finance_input_enabled: true,
  cashback_top_up_quick_actions: '10,20,50',
};

/** Features that are off by default. */
const everything: Flags = {
  email_us_attachments: true,
  billing_new_bill_feedback_form: true,
  billing_show_bill_breakdown_button: true,
  service_dashboard_and_home_page: true,
  feedback_modal_dashboard: true,
  braze_suggested_actions: true,
  insuranceAppRedesign: true,
  energy_app_meter_read_history: true,
  support_use_google_search: true,
};

/** Home with service tiles and suggested actions. */
const serviceTiles: Flags = { service_dashboard_and_home_page: true, braze_suggested_actions: true };

/** A banner on Home for everybody, while a customer with a power cut is logged in. */
export const powerCut: Flags = {
  alert_banner: {
    title: 'Power cuts in the south west',
    message: 'Engineers are out. Most homes should have power again by this evening.',
    severity: 'warning',
  },
};

const chosen: Partial<Record<string, Flags>> = {
  'acc-1001': everything,
  // With this flag, the wallet opens a message about a win in the prize draw.
  'acc-1015': { ...serviceTiles, cashback_magic: true },
  'acc-1013': { ...serviceTiles, insuranceAppRedesign: true },
  'acc-1016': { ...serviceTiles, billing_show_bill_breakdown_button: true },
  'acc-1005': serviceTiles,
  'acc-1006': serviceTiles,
  'acc-1007': serviceTiles,
  'acc-1008': serviceTiles,
};

const MONTH = 30 * 86_400_000;

/** A customer's flags. Those without an entry in `chosen` get service tiles, except one who shows Home without them. */
export const flagsOf = ({ id }: Customer, now: Date): Flags => ({
  ...cashbackCard,
  // The end of the offer with free months for new cards.
  cashback_signup_offer_expiry_date: new Date(now.getTime() + MONTH).toISOString(),
  ...(chosen[id] ?? (id === 'acc-1010' ? {} : serviceTiles)),
});
