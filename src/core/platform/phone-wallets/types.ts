import type { StyleProp, ViewStyle } from 'react-native';

/** Tells the provisioning kit which card is meant. Made anew for each call, since its secret holds for a short while. */
export type CardDataParameters = { type: 'SECRET'; cardId: string; cardSecret: string };

/** What Google Wallet keeps of a card. It goes back to the wallet as it came. */
export type GoogleWalletToken = {
  tokenState:
    | 'TOKEN_STATE_NOT_FOUND'
    | 'TOKEN_STATE_UNTOKENIZED'
    | 'TOKEN_STATE_PENDING'
    /** The wallet has the card, and waits for its issuer to know the cardholder. */
    | 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION'
    | 'TOKEN_STATE_SUSPENDED'
    | 'TOKEN_STATE_ACTIVE'
    | 'TOKEN_STATE_FELICA_PENDING_PROVISIONING';
};

/** How the wallet has started the app's second root. */
export type GoogleWalletLaunch = {
  action?: string;
  /** The package that asks, as the system names it. */
  caller?: string;
  /** Base64 of a JSON object about the wallet's token. */
  token?: string;
};

export type GoogleWallet = {
  isGoogleWalletInstalled(): Promise<boolean>;
  /** Comes before each of the kit's operations. */
  initializeProvisioning(): Promise<void>;
  /** Nothing if the wallet doesn't have the card. It may also say so by an error with the code of `TOKEN_NOT_FOUND`. */
  checkGoogleWalletForCardToken(card: CardDataParameters): Promise<GoogleWalletToken | undefined>;
  /** Completes a card that the wallet has already. */
  tokenizeCardForGoogleWallet(token: GoogleWalletToken, holderName: string): Promise<void>;
  /** False if the card didn't get there. */
  pushCardToGoogleWallet(
    card: CardDataParameters,
    holderName: string,
    options: Record<string, never>,
  ): Promise<boolean>;
  getGoogleWalletActivationCode(card: CardDataParameters): Promise<string>;

  getGoogleWalletLaunch(): Promise<GoogleWalletLaunch>;
  /** Leaves the answer for the wallet, which reads it when the customer returns there. */
  activateGoogleWalletCard(code: string): Promise<void>;
  sendUserToGoogleWallet(): Promise<void>;
};

export const AppleWalletActivationState = {
  ACTIVATED: 'activated',
  /** The card is in the wallet, and its issuer has to activate it. */
  REQUIRES_ACTIVATION: 'requiresActivation',
} as const;

/** Both last fields belong to payment cards alone. */
export type AppleWalletPass = {
  serialNumber: string;
  passActivationState?: string;
  /** The last digits of the card's number. */
  primaryAccountNumberSuffix?: string;
};

/** What the wallet needs to offer a card by itself. */
export type AppleWalletTokenization = {
  tokenizationReceipt: string;
  cardholderName: string;
  primaryAccountSuffix: string;
  primaryAccountIdentifier: string;
  networkName: string;
};

/** A card that the wallet can offer. */
export type IssuerPassEntry = {
  identifier: string;
  title: string;
  /** An image of the bundle. */
  art: number;
  addRequestConfiguration: {
    style: 'payment';
    cardholderName: string;
    primaryAccountSuffix: string;
    primaryAccountIdentifier: string;
    paymentNetwork: string;
    cardDetails: [];
    productIdentifiers: [];
    requiresFelicaSecureElement: false;
  };
};

/** What the wallet asks the card's issuer, while the app needn't run. */
export type IssuerExtension = {
  status(): Promise<{
    requiresAuthentication: boolean;
    passEntriesAvailable: boolean;
    remotePassEntriesAvailable: boolean;
  }>;
  passEntries(): Promise<IssuerPassEntry[]>;
  remotePassEntries(): Promise<IssuerPassEntry[]>;
};

export type AppleWalletActivationData = { readonly activationData: string };

/** "Remote" is a watch that belongs to the phone. */
export type AppleWallet = {
  /** Whether this phone has the wallet at all. */
  isAppleWalletLibraryAvailable(): boolean;
  initializeProvisioning(): Promise<void>;
  getAppleWalletPasses(): Promise<AppleWalletPass[]>;
  getAppleWalletRemoteSecureElementPasses(): Promise<AppleWalletPass[]>;
  paymentPassSuffixExistsInAppleWallet(suffix: string): Promise<boolean>;
  paymentPassSuffixExistsInRemoteAppleWallet(suffix: string): Promise<boolean>;
  /** Shows the wallet's own page for a new card. False if the card didn't get there. */
  pushCardToAppleWallet(card: CardDataParameters, holderName: string): Promise<boolean>;
  getAppleWalletActivationData(card: CardDataParameters): Promise<AppleWalletActivationData>;
  activateAppleWalletCard(pass: AppleWalletPass, data: AppleWalletActivationData): Promise<boolean>;
  initializeAppleWalletOemTokenization(card: CardDataParameters): Promise<AppleWalletTokenization>;
  /** Answers the wallet's questions from now on. */
  answerIssuerExtension(extension: IssuerExtension): void;
  /** Tells the wallet whether the customer has proved who they are. */
  authoriseIssuerExtension(isAuthorised: boolean): void;
  /** Calls back when a pass comes, goes or changes. Returns the way out. */
  listenForAppleWalletChanges(onChange: () => void): () => void;
};

export type AppleAddPassButtonProps = {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
