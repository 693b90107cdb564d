/*
 * Holds the eight smaller help categories, from the account to extra help, in one array.
 * `index.ts` spreads it behind billing, energy and broadband, so these articles come last among
 * results of equal rank. Unlike the three larger categories, some articles here have no `intent`,
 * so code that reads it has to cope with undefined. The lost cashback card is the one suggested
 * article among them.
 */
import type { Category } from './article';

/**
 * Gas leaks and bereavement set `hasNoFeedback`. The gas article gives its number in the heading,
 * the button's title and the `tel:` link, and all three must stay the same; the heading is the
 * only one that the search sees. The "Call us" link is written out in several articles, also in
 * `broadband.ts`, so a new number has to go into each copy. One `intent`,
 * `change_name/change_email`, holds two names in one string, and a comparison with either name
 * alone fails. For "lost card", the cashback card article gets 3 × 2 + 1 = 7, and the lost phone
 * gets 3.
 */
export const others: Category[] = [
  {
    id: 'account',
    name: 'Your account',
    parts: ['Logging in', 'Your details'],
    articles: [
      {
        id: '2fOrG0tPaSsW0rDqVaPp1x',
        title: 'I’ve forgotten my password',
        part: 'Logging in',
        intent: 'problem_login',
        html: `<p>Press <strong>Forgotten your password?</strong> on the log-in page. We’ll send you an e-mail with a link, which works for an hour.</p><p>No e-mail? Look into your spam folder, and check that it’s the address on your bill.</p>`,
      },
      {
        id: '9sEcUrEiDfAcEfInGeR2yb',
        title: 'Logging in with your face, finger or PIN',
        part: 'Logging in',
        html: `<p>With Secure ID the app asks for your face, your finger or your phone’s PIN, and you don’t need your password any more.</p><bubblelink data-screen="AppSettings">Open the app’s settings</bubblelink>`,
      },
      {
        id: '6cHaNgEmYeMaIlAdDrEsS3',
        title: 'Changing your contact details',
        part: 'Your details',
        intent: 'change_name/change_email',
        html: `<p>You can change your e-mail address and your phone numbers in the app, under <strong>More</strong> and <strong>Account settings</strong>. For a new name, please write to us with a picture of the document.</p><ctaoutlinebutton title="Write to us" href="qv://support/email-us"></ctaoutlinebutton>`,
      },
      {
        id: '1sCaMtExTsAnDcAlLsQv99',
        title: 'Is this message really from QV?',
        part: 'Logging in',
        html: `<p>We <strong>never</strong> ask for your password, for a whole card number or for a code that we’ve sent you. Not on the phone, and not in a message.</p><ul><li>Don’t press the link. Open the app yourself.</li><li>End the call, and ring the number on your bill.</li><li>Send the message on to 7726. It costs nothing.</li></ul>`,
      },
    ],
  },
  {
    id: 'mobile',
    name: 'Mobile',
    parts: ['Your SIM', 'Going abroad'],
    articles: [
      {
        id: '3eSiMaNdNuMbErTrAnS4pq',
        title: 'Keeping your number',
        part: 'Your SIM',
        intent: 'discuss_mobile_vague',
        html: `<p>Text <strong>PAC</strong> to 65075 from your old SIM. You get a code in a minute. Give it to us, and your number moves on the next working day.</p>`,
      },
      {
        id: '7rOaMiNgEuRoPeDaTa5uwz',
        title: 'Using your phone abroad',
        part: 'Going abroad',
        intent: 'discuss_roaming_vague',
        html: `<p>In the EU you use your plan as at home, with up to 20 GB of data. Everywhere else we tell you the price by text when you arrive, and stop at £45 unless you ask us not to.</p>`,
      },
      {
        id: '5lOsTpHoNeBlOcKsIm6gtw',
        title: 'I’ve lost my phone',
        part: 'Your SIM',
        intent: 'report_lost_stolen_mobile',
        html: `<p>Call us at once, and we’ll block the SIM, so that nobody can call at your expense.</p><ctabutton title="Call us" href="tel:08000000000"></ctabutton><p>Then log out of the app on all phones: change your password.</p>`,
      },
    ],
  },
  {
    id: 'cashback_card',
    name: 'Cashback card',
    parts: ['Using your card', 'If something’s wrong'],
    articles: [
      {
        id: '7AEM1csF7OXWNUGqWSqr8r',
        title: "I've lost my cashback card / my card has been stolen",
        part: 'If something’s wrong',
        intent: 'report_lost_stolen_cashback_card',
        isSuggested: true,
        html: `<h3>Block your card now</h3>
<p>Open your card, press <strong>Cards</strong> and switch on <strong>Block card</strong>. From that moment, nobody can use the card itself. If it turns up, switch it off again.</p>
<bubblelink data-screen="Cashback">Open your card</bubblelink>
<h3>Is your phone gone too?</h3>
<p>If your card is on your phone or watch, it can still pay there while the card is blocked. Call us, and we’ll stop that as well.</p>
<ctaoutlinebutton title="Call us" href="tel:08000000000"></ctaoutlinebutton>
<h3>It’s gone for good</h3>
<p>Call us, and we’ll send you a new one. It takes five working days. Your money stays where it is.</p>`,
      },
      {
        id: '4cAsHbAcKhOwItWoRkS7nm',
        title: 'How cashback works',
        part: 'Using your card',
        intent: 'discuss_cashback_card_vague',
        html: `<p>You get <strong>1%</strong> back on everything, and more at our partner shops. What you’ve earned in a month is taken off your next bill.</p><img src="picture:card" alt="A purple card with the letters QV" width="600" height="360">`,
      },
      {
        id: '8tOpUpYoUrCaShBaCk3cvd',
        title: 'Topping up your card',
        part: 'Using your card',
        intent: 'discuss_cashback_card_vague',
        html: `<p>Put money on your card from a debit card or your bank account. It’s there at once. With an auto top-up it happens by itself, each week or whenever your balance runs low.</p>`,
      },
      {
        id: '6mIsSiNgCaShBaCkQv2rTz',
        title: 'My cashback is missing',
        part: 'If something’s wrong',
        intent: 'report_missing_cashback',
        html: `<p>Some shops take up to 45 days to confirm a purchase. Until then it’s shown as pending.</p><p>If it’s been longer, write to us with the day, the shop and the amount.</p><ctaoutlinebutton title="Write to us" href="qv://support/email-us"></ctaoutlinebutton>`,
      },
    ],
  },
  {
    id: 'insurance',
    name: 'Insurance',
    parts: ['Your cover', 'Claims'],
    articles: [
      {
        id: '2bOiLeRbRoKeNcOvEr9wLq',
        title: 'My boiler has broken down',
        part: 'Claims',
        intent: 'discuss_boiler_insurance_vague',
        html: `<p>Call our claims line at any hour. An engineer comes within 24 hours, or sooner if somebody in your home is ill, old or very young.</p><h3>Look at this first</h3><ul><li>Is the pressure between 1 and 1.5 bar?</li><li>Does the thermostat ask for heat?</li><li>Does the gas hob work?</li></ul>`,
      },
      {
        id: '5hOmEiNsUrAnCeClAiM4jX',
        title: 'How do I make a home insurance claim?',
        part: 'Claims',
        intent: 'discuss_home_insurance_vague',
        html: `<ol><li>Make things safe, and stop further damage.</li><li>Take pictures before you clear up.</li><li>Keep what’s broken until we say so.</li><li>Call the number on your policy. Have its number ready.</li></ol>`,
      },
      {
        id: '7pOlIcYdOcUmEnTsHeRe1k',
        title: 'Where are my policy documents?',
        part: 'Your cover',
        intent: 'discuss_home_insurance_vague',
        html: `<p>They’re in the app with your policy, under <strong>Services</strong> and <strong>Insurance</strong>. You can download each of them.</p>`,
      },
    ],
  },
  {
    id: 'emergencies_and_outages',
    name: 'Emergencies and outages',
    parts: ['Emergencies'],
    articles: [
      {
        id: '1gAsLeAkEmErGeNcY0nowq',
        title: 'I can smell gas',
        part: 'Emergencies',
        hasNoFeedback: true,
        html: `<h2>Call 0800 111 999 now</h2><ctabutton title="Call 0800 111 999" href="tel:0800111999"></ctabutton><ul><li>Open the doors and windows.</li><li>Turn the gas off at the meter, if it isn’t in a cellar.</li><li>Don’t switch anything electric on or off. Don’t smoke.</li><li>Go outside.</li></ul>`,
      },
      {
        id: '3pOwErCuTcAlL105nOwxyz',
        title: 'I have a power cut',
        part: 'Emergencies',
        html: `<p>Look whether your neighbours have light. If they don’t, call <a href="tel:105">105</a>. It’s free, and they know when the power will be back.</p><p>If only you are without: one of the switches in your fuse box is probably down. Switch everything off, push it up, and switch things on one by one.</p>`,
      },
    ],
  },
  {
    id: 'moving_home',
    name: 'Moving home',
    parts: ['Moving out', 'Moving in'],
    articles: [
      {
        id: '3qIkIwK4J1XZluxSX1gnvH',
        title: 'Moving home with QV',
        part: 'Moving out',
        intent: 'report_home_move_vague',
        html: `<p>Tell us <strong>two weeks</strong> before you move, and your services come with you.</p><ol><li>Give us your new address and the day.</li><li>Read your meters on the day that you leave, and take a picture.</li><li>Read the meters in your new home on the day that you arrive.</li></ol><ctabutton title="Call us" href="tel:08000000000"></ctabutton>`,
      },
      {
        id: '6mOvEdInQvIsSuPpLiEr0z',
        title: 'I’ve moved in, and QV is the supplier',
        part: 'Moving in',
        intent: 'report_home_move_in',
        html: `<p>Welcome! You don’t have to do anything to have light and heat. Read your meters, so that you don’t pay for the people before you, and call us to open your account.</p>`,
      },
    ],
  },
  {
    id: 'bereavement',
    name: 'Bereavement',
    parts: ['When somebody has died'],
    articles: [
      {
        id: '4bErEaVeMeNtHeLpQv7sft',
        title: 'Telling us that somebody has died',
        part: 'When somebody has died',
        intent: 'report_bereavement',
        hasNoFeedback: true,
        html: `<p>We’re sorry for your loss. One call is enough, and one person stays with you for everything.</p><p>We’ll need their name and address. You don’t need to have the certificate at hand. Nothing is cut off, and no bill is sent until you’re ready.</p><ctabutton title="Call us" href="tel:08000000000"></ctabutton>`,
      },
    ],
  },
  {
    id: 'extra_help',
    name: 'Extra help',
    parts: ['Support for you', 'Using the app'],
    articles: [
      {
        id: '8pRiOrItYsErViCeReG1sTr',
        title: 'The Priority Services Register',
        part: 'Support for you',
        intent: 'psr_form_return',
        html: `<p>It’s free, and for everybody who needs a little more help: because of their age, their health, a disability, or small children.</p><ul><li>You’re told before your power is cut.</li><li>We read your meter if you can’t reach it.</li><li>Your bills come in large print, in Braille or as sound.</li><li>A password tells you that a visitor is really ours.</li></ul>`,
      },
      {
        id: '2lArGeTyPeScReEnReAdEr',
        title: 'Larger text, dark colours and screen readers',
        part: 'Using the app',
        html: `<p>The app follows your phone. Make text larger in your phone’s settings, and it’s larger here.</p><h3>Dark mode</h3><p>Under <strong>More</strong> and <strong>App settings</strong> you can choose dark colours for the app alone.</p><h3>Screen readers</h3><p>Every button has a name. If one hasn’t, <a href="qv://support/email-us">please tell us</a>.</p>`,
      },
      {
        id: '5wArMhOmEdIsCoUnT150gb',
        title: 'The Warm Home Discount',
        part: 'Support for you',
        intent: 'discuss_warm_home_discount',
        html: `<p>If you get certain benefits, <strong>£150</strong> are taken off your electricity between October and March. You don’t have to ask for it: you get a letter if you’re entitled.</p>`,
      },
    ],
  },
];
