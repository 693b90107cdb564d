/*
 * Holds the fixed catalogue behind the e-mail form: topics with their subjects, and the mailbox
 * for each pair. The `subject` helper fills in defaults while the module loads, and the mailboxes
 * come from the build settings. `getVisibleTopics` filters the catalogue for the screens, the
 * customer's choice travels as whole objects through the route params, and the `supportEmail`
 * action copies ids, values and both mailbox fields into the mutation. A mailbox stands either on
 * the topic or on its subjects, so the two levels have to be edited together.
 */
import { buildSettings } from '@/core/buildSettings';

/**
 * The fields go different ways. `id`, `value` and `emailSubjectBackoffice` end up in the mutation,
 * the last one under the name `emailBackoffice`; `label` is for the screen, and
 * `prioritiseCalling` is read by `getVisibleTopics`. `intent` and `webchat` aren't part of the
 * mutation's input. An intent can't identify a subject, because it may repeat:
 * 'discuss_bill_vague' belongs to the billing subjects of Energy, Broadband, Home phone and
 * Mobile.
 */
export type EmailSubject = {
  /**
   * Must be unique among topics and subjects together, 13 + 106 = 119 ids. It is the React key of
   * the row and the second half of the key under which an e-mail is sent, as in
   * 'w550486393622219049/w263105262901762698' for a meter reading. That subject's id is written
   * twice, here in the list and in `GIVE_METER_READING`. If just one of them changed, the filter
   * would no longer match and the subject would be offered without attachments too.
   */
  id: string;
  /**
   * The title of the row. It may repeat across topics: both Energy and Broadband end with
   * 'Something else', so look subjects up by `id`. The `subject` helper also uses the label as
   * `value`, so a new wording changes what is sent as well, unless the entry sets its own `value`.
   */
  label: string;
  /** The back office's name for the subject. */
  value: string;
  /** Whether the subject is also for the live chat. */
  webchat: boolean;
  /** Customers should call about the subject, so the form doesn't offer it. */
  prioritiseCalling: boolean;
  /** The contact centre's name for the customer's request. */
  intent: string;
  /** The mailbox, if the topic has none. */
  emailSubjectBackoffice: string;
};

/**
 * Topics come in two layouts. Energy has no mailbox of its own, since its subjects go to different
 * ones: the LED lightbulb query to `memberServices`, the smart meter query to `energy`. Cashback
 * card names one mailbox for the whole topic, and its subjects name none. The test requires
 * exactly one mailbox for each pair of topic and subject, so moving a topic from one layout to the
 * other means editing all of its subjects in the same change.
 */
export type EmailTopic = {
  /**
   * The first half of the key that `subjectOf` builds, and the React key of the topic's row.
   * Compare and copy it as a complete string: the ids of 'Send proof of early termination fee' and
   * 'Insolvency' differ only in their last digit, and the id of 'Ostrana or Velmont' is shorter
   * than the others.
   */
  id: string;
  /**
   * Shown twice, as the row's title in the list of topics and as the heading above the subjects.
   * Topics have no helper that derives `value` from it, so rewording the label leaves the sent
   * text as it was.
   */
  label: string;
  /**
   * The text that goes into the mutation, next to the topic's id. At present it equals `label` in
   * all 13 topics, but the two are written separately. To change only what customers read, edit
   * `label` and keep this one.
   */
  value: string;
  /** The mailbox, if the subjects have none. */
  emailBackoffice: string;
  /**
   * Sent with the topic in the mutation. It is `false` for Cashback card alone. `getVisibleTopics`
   * doesn't read it: its `hasAttachments` parameter comes from a feature flag that holds for the
   * whole app, and it decides only about the meter reading. Broadband, for example, has `true`
   * here and stays listed when that flag is off.
   */
  allowAttachments: boolean;
  /**
   * Rows appear in the order of this array, as filtering keeps the order. A topic needs at least
   * one subject that isn't for calls, or it disappears from the list: all six of 'Moving home or
   * just moved in' are for calls, so the filter leaves 6 - 6 = 0 and drops the topic.
   * `getVisibleTopics` puts the remaining subjects into a new array on a copied topic. Changing
   * this array in place instead would alter the catalogue for everyone who imports it.
   */
  subjectOptions: EmailSubject[];
};

/**
 * Read once, when the module is first imported, and the mailbox values are then copied into the
 * entries. This line and the `subject` helper have to stay above `emailTopics`: the list is built
 * during the import, and using a `const` before its declaration has run throws a ReferenceError.
 * Topics may share a mailbox, as Home insurance and Boiler and home cover do with `insurance`, so
 * a changed setting can move more than one topic.
 */
const { mailboxes } = buildSettings;

/**
 * Builds a subject from the parts that differ between entries. `more` is spread last so that it
 * wins over the defaults; placed first, it would be overwritten by them. With `{ webchat: true }`
 * the result has `webchat: true`, `prioritiseCalling: false` and `value` equal to the label.
 * 'Change bank details' passes its own `value`, so customers read the short label while 'Set up
 * Direct Debit or change bank details' is sent. `intent` and the mailbox are both plain strings in
 * neighbouring positions, so TypeScript won't notice if they are swapped.
 */
const subject = (
  id: string,
  label: string,
  intent: string,
  emailSubjectBackoffice: string,
  more: Partial<EmailSubject> = {},
): EmailSubject => ({
  id,
  label,
  value: label,
  webchat: false,
  prioritiseCalling: false,
  intent,
  emailSubjectBackoffice,
  ...more,
});

/** Needs a photo of the meter, so it is offered only with attachments. */
export const GIVE_METER_READING = 'w263105262901762698';

/** The topics of e-mails and their subjects, in the order of the lists. */
export const emailTopics: readonly EmailTopic[] = [
  {
    id: 'w550486393622219049',
    label: 'Energy',
    value: 'Energy',
    emailBackoffice: '',
    allowAttachments: true,
    subjectOptions: [
      subject('w858030856585159671', 'Add an energy service', 'add_service_energy', mailboxes.sales, {
        prioritiseCalling: true,
      }),
      subject(
        'w148536742943440978',
        'Billing, charges or payment query',
        'discuss_bill_vague',
        mailboxes.energy,
      ),
      subject(
        'w904021537325206227',
        'Book, cancel or re-book engineer appointment',
        'discuss_appointment_energy',
        mailboxes.energy,
      ),
      subject('w173966396774058583', 'Cancel my service', 'cancel_service_energy', mailboxes.sales, {
        prioritiseCalling: true,
      }),
      subject(
        'w739380453399384467',
        'Change my regular monthly payment (Budget Plan)',
        'discuss_energy_vague',
        mailboxes.energy,
      ),
      subject('w263105262901762698', 'Give my meter reading', 'report_meter_reading', mailboxes.energy),
      subject(
        'w308479340457096963',
        'I have a query about warm home discount',
        'discuss_warm_home_discount',
        mailboxes.energy,
      ),
      subject(
        'w228775069574218093',
        "I'd like to make a complaint",
        'report_complaint_energy',
        mailboxes.energy,
      ),
      subject('w551343901026439148', 'LED lightbulb query', 'vague_bulb', mailboxes.memberServices),
      subject(
        'w522103606135502291',
        'My energy meter (faults or relocations)',
        'problem_meter_vague',
        mailboxes.energy,
      ),
      subject(
        'w834632919008599399',
        'Prepayment card or key query',
        'problem_prepayment_meter_vague',
        mailboxes.energy,
      ),
      subject(
        'w885442658151636525',
        'Problem giving a meter reading',
        'problem_meter_vague',
        mailboxes.energy,
      ),
      subject('w460760584798552847', 'Smart meter query', 'discuss_smart_meter_vague', mailboxes.energy),
      subject('w660894750498564920', 'Tariff Information', 'discuss_energy_vague', mailboxes.energy),
      subject('w724332273971606226', 'Something else', 'discuss_energy_vague', mailboxes.energy),
    ],
  },
  {
    id: 'w695527560163358231',
    label: 'Broadband',
    value: 'Broadband',
    emailBackoffice: '',
    allowAttachments: true,
    subjectOptions: [
      subject('w103160427396268917', 'Add a Broadband service', 'add_service_broadband', mailboxes.sales, {
        prioritiseCalling: true,
      }),
      subject(
        'w631682235574320532',
        'Billing, charges or payment query',
        'discuss_bill_vague',
        mailboxes.memberServices,
      ),
      subject(
        'w551768244790449671',
        'Book, cancel or re-book engineer appointment',
        'discuss_appointment_hpbb',
        mailboxes.technicalSupport,
        { webchat: true },
      ),
      subject('w279744714768662357', 'Cancel my service', 'cancel_broadband', mailboxes.sales, {
        prioritiseCalling: true,
      }),
      subject(
        'w173778164141460024',
        'Help with my email setup',
        'discuss_email_setup',
        mailboxes.technicalSupport,
        { webchat: true },
      ),
      subject(
        'w169540394259254389',
        'Router delivery or return',
        'request_router_return',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w413255169650612481',
        'Upgrade to Ultra or Ultra+',
        'add_service_fibre',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w514351305856325200',
        'When is my service going live?',
        'discuss_broadband_vague',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w711227609833160316',
        'Problem with my Broadband, router or Wi-Fi',
        'problem_broadband_vague',
        mailboxes.technicalSupport,
        { webchat: true },
      ),
      subject(
        'w366982436513995363',
        "I'd like to make a complaint",
        'report_complaint_hpbb',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject('w874585200846986021', 'Something else', 'discuss_broadband_vague', mailboxes.memberServices),
    ],
  },
  {
    id: 'w745986836635929013',
    label: 'Cashback card',
    value: 'Cashback card',
    emailBackoffice: mailboxes.cashbackCard,
    allowAttachments: false,
    subjectOptions: [
      subject('w558412314398181593', 'Add a Cashback card', 'add_service_cashback_card', ''),
      subject('w165310669243550878', 'Balance enquiry', 'discuss_cashback_card_vague', ''),
      subject('w374610387421291456', 'Cancel my card', 'cancel_cashback_card', ''),
      subject('w734427560234720444', 'Change payment details for my card', 'discuss_cashback_card_vague', ''),
      subject('w748255519531293954', 'Missing Cashback', 'report_missing_cashback', ''),
      subject(
        'w287021098593748052',
        'My card is damaged, lost or stolen',
        'report_lost_stolen_cashback_card',
        '',
      ),
      subject('w446463916736979281', 'Top-up query', 'discuss_cashback_card_vague', ''),
      subject('w647682247791217946', 'Problem with my Cashback card', 'problem_cashback_card_vague', ''),
      subject('w695160943320999821', "I'd like to make a complaint", 'report_complaint_cashback_card', ''),
      subject('w710314349778849903', 'Something else', 'discuss_cashback_card_vague', ''),
    ],
  },
  {
    id: 'w928449272433331025',
    label: 'Home insurance',
    value: 'Home insurance',
    emailBackoffice: mailboxes.insurance,
    allowAttachments: true,
    subjectOptions: [
      subject('w576645303607537339', 'Add / quote Home insurance', 'add_service_home_insurance', '', {
        webchat: true,
      }),
      subject('w859044813980960466', 'I want to cancel my policy', 'cancel_home_insurance', ''),
      subject('w250963366542079568', 'Make a claim', 'discuss_home_insurance_vague', '', { webchat: true }),
      subject('w568407151261957325', 'Query about renewing my policy', 'discuss_home_insurance_vague', '', {
        webchat: true,
      }),
      subject('w623714467855320331', 'Updating my policy', 'discuss_home_insurance_vague', '', {
        webchat: true,
      }),
      subject('w201859704210753268', "I'd like to make a complaint", 'report_complaint_home_insurance', '', {
        webchat: true,
      }),
      subject('w700872812547029242', 'Something else', 'discuss_home_insurance_vague', '', { webchat: true }),
    ],
  },
  {
    id: 'w124786569800214140',
    label: 'Home phone',
    value: 'Home phone',
    emailBackoffice: '',
    allowAttachments: true,
    subjectOptions: [
      subject(
        'w442618252615216290',
        'Add or remove a calling feature (Caller Display, Voicemail etc.)',
        'discuss_landline_vague',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w165652924709507792',
        'Add or remove International Calls or Dunmarle',
        'discuss_landline_vague',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject('w334985449760867742', 'Add a Home Phone service', 'add_service_landline', mailboxes.sales, {
        prioritiseCalling: true,
      }),
      subject(
        'w573599561572013219',
        'Billing, charges or payment query',
        'discuss_bill_vague',
        mailboxes.memberServices,
      ),
      subject(
        'w173807766258272184',
        'Book, cancel or re-book engineer appointment',
        'discuss_appointment_hpbb',
        mailboxes.technicalSupport,
        { webchat: true },
      ),
      subject(
        'w992006830673164791',
        "I'm receiving nuisance calls",
        'report_nuisance_calls',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w356778350143474331',
        'When is my Home Phone service going live?',
        'discuss_landline_vague',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w407225466164365883',
        'Problem with my Home Phone',
        'problem_landline_vague',
        mailboxes.technicalSupport,
        { webchat: true },
      ),
      subject(
        'w517599617832383527',
        "I'd like to make a complaint",
        'report_complaint_hpbb',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject('w972457706024236915', 'Something else', 'discuss_landline_vague', mailboxes.memberServices),
    ],
  },
  {
    id: 'w475327358172399498',
    label: 'Mobile',
    value: 'Mobile',
    emailBackoffice: '',
    allowAttachments: true,
    subjectOptions: [
      subject(
        'w269499312589482219',
        'Add a mobile service or upgrade your handset',
        'add_service_mobile / add_service_mobile_upgrade',
        mailboxes.sales,
        { prioritiseCalling: true, webchat: true },
      ),
      subject(
        'w973846855692763990',
        'Billing, charges or payment query',
        'discuss_bill_vague',
        mailboxes.memberServices,
      ),
      subject(
        'w337283561179694596',
        'Cancel my service or get a PAC code',
        'cancel_mobile',
        mailboxes.sales,
        { prioritiseCalling: true },
      ),
      subject(
        'w771221427273234785',
        'Lost, stolen or damaged mobile',
        'report_lost_stolen_mobile',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w370473066941194161',
        'Roaming, International and premium bars query',
        'discuss_roaming_vague',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w478507581226380460',
        'Top-up or spend limit query',
        'discuss_mobile_vague',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w296949152890911447',
        'When is my mobile service going live?',
        'discuss_mobile_vague',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject(
        'w403659160295383599',
        'Problem with my Mobile',
        'problem_mobile_vague',
        mailboxes.technicalSupport,
        { webchat: true },
      ),
      subject(
        'w755284693638115693',
        "I'd like to make a complaint",
        'report_complaint_mobile',
        mailboxes.memberServices,
        { webchat: true },
      ),
      subject('w797521275749522160', 'Something else', 'problem_mobile_vague', mailboxes.memberServices),
    ],
  },
  {
    id: 'w679077009547802465',
    label: 'Account management',
    value: 'Account management',
    emailBackoffice: '',
    allowAttachments: true,
    subjectOptions: [
      subject('w264265410781218897', 'Cancel my account', 'cancel_account', mailboxes.sales, {
        prioritiseCalling: true,
      }),
      subject('w343535207358461383', 'GDPR', 'discuss_gdpr_vague', mailboxes.memberServices),
      subject('w354815677771304432', 'My Account query', 'discuss_larkspire_vague', mailboxes.memberServices),
      subject('w476723768513388075', 'Change bank details', 'change_direct_debit', mailboxes.memberServices, {
        value: 'Set up Direct Debit or change bank details',
      }),
      subject(
        'w914261016199004309',
        'Change how I get my bills',
        'chhange_billing_method',
        mailboxes.memberServices,
      ),
      subject('w308858950713767760', 'Change my billing address', 'change_address', mailboxes.memberServices),
      subject(
        'w711097849350091964',
        'Change my contact details',
        'change_name/change_email',
        mailboxes.memberServices,
      ),
      subject('w581913031596395367', 'Email issues', 'problem_email_vague', mailboxes.memberServices),
      subject('w962492631381021978', 'Get a copy of a bill', 'request_bill_copy', mailboxes.memberServices),
      subject('w417924440879283149', 'Make a payment', 'pay_bill_vague', mailboxes.memberServices),
      subject(
        'w542599404470016423',
        'Power of Attorney, Deputyship and Appointees',
        'poa_deputyship_appointees',
        mailboxes.memberServices,
      ),
      subject(
        'w328787581324005281',
        'Priority Service Register Form Submission',
        'psr_form_return',
        mailboxes.energy,
      ),
      subject('w732479937398328702', 'Something else', 'discuss_account', mailboxes.memberServices),
    ],
  },
  {
    id: 'w583136316105362',
    label: 'Ostrana or Velmont',
    value: 'Ostrana or Velmont',
    emailBackoffice: mailboxes.ostrana,
    allowAttachments: true,
    subjectOptions: [
      subject(
        'w417711803936424031',
        'Make a claim or get help with an existing claim',
        'discuss_ostrana_vague',
        '',
        { webchat: true },
      ),
      subject('w848240309302788969', 'More info on cover', 'discuss_ostrana_vague', '', { webchat: true }),
      subject('w901231235903152476', 'I need my policy documents', 'discuss_ostrana_vague', '', {
        webchat: true,
      }),
      subject('w233375878280771009', 'Cancel my cover', 'cancel_ostrana', '', { webchat: true }),
      subject('w590753958417284144', "I'd like to make a complaint", 'report_complaint_ostrana', '', {
        webchat: true,
      }),
      subject('w958712616789701675', 'Something else', 'discuss_ostrana_vague', '', { webchat: true }),
    ],
  },
  {
    id: 'w173402604260333092',
    label: 'Moving home or just moved in',
    value: 'Moving home or just moved in',
    emailBackoffice: mailboxes.homeMovers,
    allowAttachments: true,
    subjectOptions: [
      subject('w630733276511484365', 'Billing, charges or payment query', 'report_home_move_vague', '', {
        prioritiseCalling: true,
      }),
      subject(
        'w475736717042079300',
        'Give my opening or closing meter reading(s)',
        'report_home_move_vague',
        '',
        { prioritiseCalling: true },
      ),
      subject('w255805410601500873', "I'm moving out", 'report_home_move_out', '', {
        prioritiseCalling: true,
      }),
      subject('w261073262968738791', 'Moving in and QV is the supplier', 'report_home_move_in', '', {
        prioritiseCalling: true,
      }),
      subject('w906094189342842805', "I'd like to make a complaint", 'report_complaint_home_move', '', {
        prioritiseCalling: true,
      }),
      subject('w631061715721902258', 'Something else', 'report_home_move_vague', '', {
        prioritiseCalling: true,
      }),
    ],
  },
  {
    id: 'w950388624520500684',
    label: 'Boiler and home cover',
    value: 'Boiler and home cover',
    emailBackoffice: mailboxes.insurance,
    allowAttachments: true,
    subjectOptions: [
      subject('w542890941133509339', 'I need to get a new quote', 'add_service_boiler_cover', '', {
        webchat: true,
      }),
      subject(
        'w720671889929656750',
        'I want to make a change to my policy',
        'discuss_boiler_insurance_vague',
        '',
        { webchat: true },
      ),
      subject(
        'w143453888136775482',
        'I have a question about my cover',
        'discuss_boiler_insurance_vague',
        '',
        { webchat: true },
      ),
      subject('w104128805373179306', 'How does my policy renew?', 'discuss_boiler_insurance_vague', '', {
        webchat: true,
      }),
      subject('w506553291056343561', 'How do I make a claim?', 'discuss_boiler_insurance_vague', '', {
        webchat: true,
      }),
      subject('w984042763126194801', 'I need my policy documents', 'discuss_boiler_insurance_vague', '', {
        webchat: true,
      }),
      subject('w684196447967540385', 'My boiler needs servicing', 'discuss_boiler_insurance_vague', '', {
        webchat: true,
      }),
      subject('w893560790557077391', 'I want to make a complaint', 'report_complaint_boiler_cover', '', {
        webchat: true,
      }),
      subject('w394397611410257585', "I'd like to cancel my policy", 'discuss_boiler_insurance_vague', ''),
      subject('w936118960809964565', 'Something else', 'report_home_move_vague', '', { webchat: true }),
    ],
  },
  {
    id: 'w317432704989545371',
    label: 'Competitions and Prize draws',
    value: 'Competitions and Prize draws',
    emailBackoffice: '',
    allowAttachments: true,
    subjectOptions: [
      subject('w395068416738039434', 'Energy prize draw', 'discuss_incentive_vague', mailboxes.energy),
    ],
  },
  {
    id: 'w398168290176390716',
    label: 'Send proof of early termination fee',
    value: 'Send proof of early termination fee',
    emailBackoffice: mailboxes.memberServices,
    allowAttachments: true,
    subjectOptions: [
      subject('w503149741342863442', 'Proof of early termination fee', 'discuss_etf_vague', ''),
    ],
  },
  {
    id: 'w398168290176390717',
    label: 'Insolvency',
    value: 'Insolvency',
    emailBackoffice: mailboxes.insolvency,
    allowAttachments: true,
    subjectOptions: [
      subject('w543225185478552125', 'General enquiry', '', ''),
      subject('w243623996139778791', 'Bankruptcy', '', ''),
      subject('w770787490409911015', 'IVA', '', ''),
      subject('w669182769598471322', 'DRO', '', ''),
      subject('w881886298659598560', 'Business insolvency', '', ''),
      subject('w264345700897973137', 'Other', '', ''),
    ],
  },
];
