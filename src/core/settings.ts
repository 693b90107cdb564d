/**
 * What is fixed when the app is built. In the browser, everything is served from the page's own origin;
 * a phone needs the address of a server that it can reach (EXPO_PUBLIC_SERVER).
 */
const server =
  process.env.EXPO_PUBLIC_SERVER ??
  (typeof location === 'undefined' ? 'http://localhost:8080' : location.origin);

export const settings = {
  graphqlUrl: `${server}/graphql`,
  /** Identity service: an origin; its endpoints are paths on it. */
  identityUrl: server,
  /** Account web app, whose pages may know the customer's session. */
  accountWebUrl: server,
  /** Bills and other documents of the customer's. */
  documentsUrl: process.env.EXPO_PUBLIC_DOCUMENTS ?? server,
  /** The public website, which knows nothing of the customer's session. */
  websiteUrl: process.env.EXPO_PUBLIC_WEBSITE ?? server.replace('localhost', '127.0.0.1'),
  /** The help centre's pages, for those who open them outside the app. */
  helpCentreUrl: process.env.EXPO_PUBLIC_HELP_CENTRE ?? `${server.replace('localhost', '127.0.0.1')}/help`,
  /** Where prepay customers top up their meters, at the supplier's payment partner. */
  prepayTopUpUrl: process.env.EXPO_PUBLIC_TOP_UP ?? `${server.replace('localhost', '127.0.0.1')}/Energy/`,
  /** Short address of the help for customers who struggle to pay, as it is printed. */
  paymentHelpLink: process.env.EXPO_PUBLIC_PAYMENT_HELP ?? 'qv.example/payment-help',
  flagsUrl: `${server}/flags`,
  analyticsUrl: server,
  clientId: 'qv-app',
  /** Host of the links that phones hand to the app. */
  linkHost: process.env.EXPO_PUBLIC_LINK_HOST ?? 'app.qv.example',
  crashReportDsn:
    process.env.EXPO_PUBLIC_CRASH_DSN ?? server.replace('://', '://0123456789abcdef0123456789abcdef@') + '/1',
  isCrashReportingOff: false,
  fraudUrl: server,
  fraudKey: process.env.EXPO_PUBLIC_FRAUD_KEY ?? 'pk_00000000000000000000000000000000',
  messagingUrl: server,
  /** Takes photos of identity documents. */
  identityCheckUrl: server,
  attributionUrl: server,
  attributionToken: process.env.EXPO_PUBLIC_ATTRIBUTION_TOKEN ?? '000000000000',
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '0000000000',
  /** The payment vendor's script for card fields, and the keys of its two environments. */
  cardScriptUrl: process.env.EXPO_PUBLIC_CARD_SCRIPT ?? `${server}/card-vendor/script.js`,
  cardTestKey: process.env.EXPO_PUBLIC_CARD_TEST_KEY ?? 'Test00000000000000000000000',
  cardKey: process.env.EXPO_PUBLIC_CARD_KEY ?? 'Production00000000000000000',
  /** Where the pay-by-bank provider keeps the marks of banks. */
  bankLogosUrl: process.env.EXPO_PUBLIC_BANK_LOGOS ?? server,
  /** The domain under which the payment service knows the supplier's accounts. */
  accountReferenceDomain: process.env.EXPO_PUBLIC_ACCOUNT_REFERENCE ?? 'qv.example',
  /** Style sheet of the web fonts, for pages that the app makes itself. */
  webFontUrl: process.env.EXPO_PUBLIC_WEB_FONT ?? `${server}/fonts/work-sans.css`,
  /** Opens what earlier versions have stored, once: 128 hexadecimal characters. Each phone has a key of its own now. */
  olderStorageKey: process.env.EXPO_PUBLIC_STORAGE_KEY ?? '0123456789abcdef'.repeat(8),
  appLockDelaySeconds: 300,
  /** Milliseconds that a customer waits for a server. What runs into this may have been done all the same. */
  requestLimit: 20_000 as number,
  isLogSilenced: false,
  /** Test builds obey links that put the app into a given state. */
  isTestBuild: process.env.EXPO_PUBLIC_TEST_BUILD === '1',
  /** The daily prize draw of the cashback card, and the kind of cashback that it gives. */
  prizeDrawName: process.env.EXPO_PUBLIC_PRIZE_DRAW ?? 'Lucky Spend',
  prizeDrawCashbackType: process.env.EXPO_PUBLIC_PRIZE_DRAW_CASHBACK ?? 'Lucky Spend Cashback',
  /** The contact centre's chat, and the supplier's chat in the messenger. */
  chatUrl: process.env.EXPO_PUBLIC_CHAT ?? server,
  whatsAppLink: process.env.EXPO_PUBLIC_WHATSAPP ?? 'https://wa.me/message/QVSUPPORT',
  /** Takes the files that go with an e-mail. */
  attachmentsUrl: process.env.EXPO_PUBLIC_ATTACHMENTS ?? `${server}/UploadAttachments`,
  /** The back office's mailboxes for what customers write. */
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
  /** Where the videos of the help articles play. */
  vimeoPlayerUrl: process.env.EXPO_PUBLIC_VIMEO ?? `${server}/vimeo`,
  youtubeUrl: process.env.EXPO_PUBLIC_YOUTUBE ?? `${server}/youtube`,
  /** For customers with a prepayment meter that has run out. */
  prepayEmergencyPhone: process.env.EXPO_PUBLIC_PREPAY_EMERGENCY ?? '0800 000 0001',
  /** Where claims are made. */
  boilerClaimsPhone: process.env.EXPO_PUBLIC_BOILER_CLAIMS ?? '0800 000 0002',
  protectorClaimsPhone: process.env.EXPO_PUBLIC_PROTECTOR_CLAIMS ?? '0800 000 0003',
  /** The cashback card's terms and conditions, as a PDF. */
  cardTermsUrl: process.env.EXPO_PUBLIC_CARD_TERMS ?? `${server}/documents/cashback-card-t-cs.pdf`,
  /** Who issues the cashback card, under whose licence and supervision. */
  cardIssuerNotice:
    process.env.EXPO_PUBLIC_CARD_ISSUER_NOTICE ??
    'The QV Cashback Card is issued by Larkspire Payments Ltd under a licence from Mastercard International Incorporated. Mastercard and the circles design are registered trademarks of Mastercard International Incorporated.',
  cardRegulationNotice:
    process.env.EXPO_PUBLIC_CARD_REGULATION_NOTICE ??
    'Larkspire Payments Ltd is authorised and regulated by the Financial Conduct Authority under the Electronic Money Regulations 2011 for the issuing of electronic money (register number 900000).',
  customerServicesPhone: '0800 000 0000',
} as const;
