/**
 * Settings that are fixed when the app is built. The browser build finds every server below the page's own origin. A
 * phone needs the address of a server that it can reach (EXPO_PUBLIC_SERVER).
 */
const server =
  process.env.EXPO_PUBLIC_SERVER ??
  `${typeof location === 'undefined' ? 'http://localhost:8080' : location.origin}/servers`;

export const buildSettings = {
  graphqlUrl: `${server}/graphql`,
  /** Origin of the identity service. */
  identityUrl: server,
  /** The account web app. Its pages may get the customer's session. */
  accountWebUrl: server,
  /** Server of the customer's bills and other documents. */
  documentsUrl: process.env.EXPO_PUBLIC_DOCUMENTS ?? server,
  /** The public website. Its pages never get the customer's session. */
  websiteUrl: process.env.EXPO_PUBLIC_WEBSITE ?? server.replace('localhost', '127.0.0.1'),
  /** The help centre on the public website, for pages that open outside the app. */
  helpCentreUrl: process.env.EXPO_PUBLIC_HELP_CENTRE ?? `${server.replace('localhost', '127.0.0.1')}/help`,
  /** The page of the supplier's payment partner on which prepay customers top up their meters. */
  prepayTopUpUrl: process.env.EXPO_PUBLIC_TOP_UP ?? `${server.replace('localhost', '127.0.0.1')}/Energy/`,
  /** Short address of the help for customers who struggle to pay, shown as text. */
  paymentHelpLink: process.env.EXPO_PUBLIC_PAYMENT_HELP ?? 'qv.example/payment-help',
  flagsUrl: `${server}/flags`,
  analyticsUrl: server,
  clientId: 'qv-app',
  /** The app's names in requests to the supplier's own servers, and in card payments with the cashback card. */
  clientNames: { supplier: 'ZO Deveze', cardPayments: 'Larkspire Mobile' },
  /** Host of the https links that open the app. */
  linkHost: process.env.EXPO_PUBLIC_LINK_HOST ?? 'app.qv.example',
  crashReportDsn:
    process.env.EXPO_PUBLIC_CRASH_DSN ?? server.replace('://', '://0123456789abcdef0123456789abcdef@') + '/1',
  isCrashReportingOff: false,
  fraudUrl: server,
  fraudKey: process.env.EXPO_PUBLIC_FRAUD_KEY ?? 'pk_00000000000000000000000000000000',
  messagingUrl: server,
  /** Receives photos of identity documents. */
  identityCheckUrl: server,
  attributionUrl: server,
  attributionToken: process.env.EXPO_PUBLIC_ATTRIBUTION_TOKEN ?? '000000000000',
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '0000000000',
  /** The payment vendor's script for card fields, and the keys of its two environments. */
  cardScriptUrl: process.env.EXPO_PUBLIC_CARD_SCRIPT ?? `${server}/card-vendor/script.js`,
  cardTestKey: process.env.EXPO_PUBLIC_CARD_TEST_KEY ?? 'Test00000000000000000000000',
  cardKey: process.env.EXPO_PUBLIC_CARD_KEY ?? 'Production00000000000000000',
  /** Server of the pay-by-bank provider with the banks' logos. */
  bankLogosUrl: process.env.EXPO_PUBLIC_BANK_LOGOS ?? server,
  /** Domain in the payment service's references to the supplier's accounts. */
  accountReferenceDomain: process.env.EXPO_PUBLIC_ACCOUNT_REFERENCE ?? 'qv.example',
  /** Style sheet with the web fonts, for pages that the app generates. */
  webFontUrl: process.env.EXPO_PUBLIC_WEB_FONT ?? `${server}/fonts/work-sans.css`,
  /**
   * Key of the stores of earlier app versions, used once to take over their entries: 128 hexadecimal characters. Now
   * each installation has a random key.
   */
  olderStorageKey: process.env.EXPO_PUBLIC_STORAGE_KEY ?? '0123456789abcdef'.repeat(8),
  appLockDelaySeconds: 300,
  /** Milliseconds until a request fails. The server may still have done what was asked. */
  requestLimit: 20_000 as number,
  isLogSilenced: false,
  /** Test builds accept links that set the app's state. */
  isTestBuild: process.env.EXPO_PUBLIC_TEST_BUILD === '1',
  /** Names of the cashback card's daily prize draw, and of the cashback that it pays. */
  prizeDrawName: process.env.EXPO_PUBLIC_PRIZE_DRAW ?? 'Lucky Spend',
  /** The contact centre's chat, and the supplier's chat in the messenger. */
  chatUrl: process.env.EXPO_PUBLIC_CHAT ?? server,
  whatsAppLink: process.env.EXPO_PUBLIC_WHATSAPP ?? 'https://wa.me/message/QVSUPPORT',
  /** Receives the attachments of e-mails to the supplier. */
  attachmentsUrl: process.env.EXPO_PUBLIC_ATTACHMENTS ?? `${server}/UploadAttachments`,
  /** The supplier's mailboxes for customers' e-mails. */
  mailboxes: {
    sales: 'sales@qv.example',
    energy: 'energy@qv.example',
    memberServices: 'member.services@qv.example',
    technicalSupport: 'technical.support@qv.example',
    cashbackCard: 'cashback.card@qv.example',
    insurance: 'insurance@qv.example',
    ostrana: 'ostrana@qv.example',
    homeMovers: 'home.movers@qv.example',
    insolvency: 'insolvency@qv.example',
  },
  /** Players for the videos in help articles. */
  vimeoPlayerUrl: process.env.EXPO_PUBLIC_VIMEO ?? `${server}/vimeo`,
  youtubeUrl: process.env.EXPO_PUBLIC_YOUTUBE ?? `${server}/youtube`,
  /** For customers with a prepayment meter that has run out. */
  prepayEmergencyPhone: process.env.EXPO_PUBLIC_PREPAY_EMERGENCY ?? '0800 000 0001',
  /** Phone numbers for insurance claims. */
  boilerClaimsPhone: process.env.EXPO_PUBLIC_BOILER_CLAIMS ?? '0800 000 0002',
  protectorClaimsPhone: process.env.EXPO_PUBLIC_PROTECTOR_CLAIMS ?? '0800 000 0003',
  /** The cashback card's terms and conditions, as a PDF. */
  cardTermsUrl: process.env.EXPO_PUBLIC_CARD_TERMS ?? `${server}/documents/cashback-card-t-cs.pdf`,
  /** Legal notices about the cashback card's issuer, its licence and its supervision. */
  cardIssuerNotice:
    process.env.EXPO_PUBLIC_CARD_ISSUER_NOTICE ??
    'The QV Cashback Card is issued by Larkspire Payments Ltd under a licence from Mastercard International Incorporated. Mastercard and the circles design are registered trademarks of Mastercard International Incorporated.',
  cardRegulationNotice:
    process.env.EXPO_PUBLIC_CARD_REGULATION_NOTICE ??
    'Larkspire Payments Ltd is authorised and regulated by the Financial Conduct Authority under the Electronic Money Regulations 2011 for the issuing of electronic money (register number 900000).',
  customerServicesPhone: '0800 000 0000',
} as const;
