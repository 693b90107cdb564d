import type { StyleProp, ViewStyle } from 'react-native';

/** Identifies a card to the provisioning kit. Fetch it anew for each call, since its secret expires soon. */
export type CardDataParameters = { type: 'SECRET'; cardId: string; cardSecret: string };

/** Google Wallet's entry for a card. It is passed back to the wallet unchanged. */
export type GoogleWalletToken = {
  tokenState:
    | 'TOKEN_STATE_NOT_FOUND'
    | 'TOKEN_STATE_UNTOKENIZED'
    | 'TOKEN_STATE_PENDING'
    /** The wallet has the card, but the issuer still has to verify the cardholder. */
    | 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION'
    | 'TOKEN_STATE_SUSPENDED'
    | 'TOKEN_STATE_ACTIVE'
    | 'TOKEN_STATE_FELICA_PENDING_PROVISIONING';
};

/** The intent with which Google Wallet started the app's second root. */
export type GoogleWalletLaunch = {
  action?: string;
  /** The calling app's package name. */
  caller?: string;
  /** Base64 of a JSON object about the wallet's token. */
  token?: string;
};

export type GoogleWallet = {
  isGoogleWalletInstalled(): Promise<boolean>;
  /** Call it before each of the kit's operations. */
  initializeProvisioning(): Promise<void>;
  /** Resolves to undefined if the wallet doesn't have the card, or rejects with the code of `TOKEN_NOT_FOUND`. */
  checkGoogleWalletForCardToken(card: CardDataParameters): Promise<GoogleWalletToken | undefined>;
  /** Finishes a card that is already in the wallet. */
  tokenizeCardForGoogleWallet(token: GoogleWalletToken, holderName: string): Promise<void>;
  /** Resolves to false if the card wasn't added. */
  pushCardToGoogleWallet(
    card: CardDataParameters,
    holderName: string,
    options: Record<string, never>,
  ): Promise<boolean>;
  getGoogleWalletActivationCode(card: CardDataParameters): Promise<string>;

  getGoogleWalletLaunch(): Promise<GoogleWalletLaunch>;
  /** Sets the result that the wallet reads when the customer returns there. */
  activateGoogleWalletCard(code: string): Promise<void>;
  sendUserToGoogleWallet(): Promise<void>;
};

export const AppleWalletActivationState = {
  ACTIVATED: 'activated',
  /** The card is in the wallet, and its issuer has to activate it. */
  REQUIRES_ACTIVATION: 'requiresActivation',
} as const;

/** Only payment cards have the last two fields. */
export type AppleWalletPass = {
  serialNumber: string;
  passActivationState?: string;
  /** The last digits of the card's number. */
  primaryAccountNumberSuffix?: string;
};

/** The data that the wallet needs to offer a card itself. */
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
  /** An image from the app's bundle. */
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

/** The wallet's questions to the card's issuer. The app may not be running when it asks them. */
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

/** "Remote" means a watch that is paired with the phone. */
export type AppleWallet = {
  /** Whether this phone has Apple Wallet. */
  isAppleWalletLibraryAvailable(): boolean;
  initializeProvisioning(): Promise<void>;
  getAppleWalletPasses(): Promise<AppleWalletPass[]>;
  getAppleWalletRemoteSecureElementPasses(): Promise<AppleWalletPass[]>;
  paymentPassSuffixExistsInAppleWallet(suffix: string): Promise<boolean>;
  paymentPassSuffixExistsInRemoteAppleWallet(suffix: string): Promise<boolean>;
  /** Shows the wallet's own page for a new card. Resolves to false if the card wasn't added. */
  pushCardToAppleWallet(card: CardDataParameters, holderName: string): Promise<boolean>;
  getAppleWalletActivationData(card: CardDataParameters): Promise<AppleWalletActivationData>;
  activateAppleWalletCard(pass: AppleWalletPass, data: AppleWalletActivationData): Promise<boolean>;
  initializeAppleWalletOemTokenization(card: CardDataParameters): Promise<AppleWalletTokenization>;
  /** Registers the functions that answer the wallet's questions. */
  answerIssuerExtension(extension: IssuerExtension): void;
  /** Tells the wallet whether the customer has been identified. */
  authoriseIssuerExtension(isAuthorised: boolean): void;
  /** Calls back when a pass is added, removed or changed. Returns the unsubscribe function. */
  listenForAppleWalletChanges(onChange: () => void): () => void;
};

export type AppleAddPassButtonProps = {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
