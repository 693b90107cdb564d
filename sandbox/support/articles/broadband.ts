/*
 * Holds the help articles about broadband and the landline, from the first connection to faults
 * and a change of provider. `index.ts` places them after billing and energy and searches them
 * together with the rest. The HTML mixes ordinary tags with `bubblelink`, `ctabutton`,
 * `ctaoutlinebutton` and `youtube`, which aren't standard HTML elements, so whatever shows an
 * article has to know them.
 */
import type { Category } from './article';

/**
 * The title weighs three times as much as the text in the search. For "router lights", the eero
 * article gets 3 for "router" in its title and 2 for both words in its text, 5 in all. The guide
 * to setting up the router gets 3 + 1 = 4, and the troubleshooting guide, without either word in
 * its title, gets 2. Rewording a title can therefore change the order of results. "Something isn’t
 * working" has a curved apostrophe in `parts` and in each `part`; a straight one would make it
 * another string. The troubleshooting guide is the one suggested article here.
 */
export const broadband: Category = {
  id: 'broadband_and_landline',
  name: 'Broadband and landline',
  parts: ['Getting connected', 'Something isn’t working', 'Changing your service'],
  articles: [
    {
      id: '1BtFGFpFX3B0mNfVhOrUTx',
      title: 'Broadband troubleshooting guide',
      part: 'Something isn’t working',
      intent: 'problem_broadband_vague',
      isSuggested: true,
      html: `<p>Most faults are mended in five minutes. We’ll ask a few questions and find out what’s wrong together.</p>
<bubblelink data-screen="BroadbandActivated">Find out what’s wrong</bubblelink>
<h3>In a hurry?</h3>
<p>Switch your router off for ten seconds and on again. Then wait for two minutes until its lights are steady.</p>
<img src="picture:router" alt="A router whose three lights are green" width="600" height="280">`,
    },
    {
      id: 'sFDHHM1JFKLsKbAQqIg9h',
      title: 'What to expect on the day of your engineer visit',
      part: 'Getting connected',
      intent: 'discuss_appointment_hpbb',
      html: `<p>Full fibre needs a new cable into your home. Our engineer brings it in and fits a small white box on the inside of a wall.</p>
<ol><li>The engineer calls before they arrive.</li><li>You choose together where the box goes. It needs a power socket nearby.</li><li>The work takes about two hours.</li><li>Before they leave, they test the line with you.</li></ol>
<p>Somebody over 18 has to be there for the whole visit. If you rent, please ask your landlord beforehand.</p>`,
    },
    {
      id: '20SMlvhtdrPwVxrUoKbQ0J',
      title: 'Changing your engineer appointment',
      part: 'Getting connected',
      intent: 'discuss_appointment_hpbb',
      html: `<p>Please tell us at least <strong>two working days</strong> before the visit. After that the engineer is booked, and a missed visit costs £25.</p>
<ctabutton title="Call us" href="tel:08000000000"></ctabutton>`,
    },
    {
      id: '1H2M7bZrT6lgPWm9srFvKK',
      title: 'Setting up your router',
      part: 'Getting connected',
      intent: 'problem_broadband_vague',
      html: `<p>Wait until your go-live day. We send a text message as soon as your line works.</p>
<youtube id="qvrouter"></youtube>
<ol><li>Connect the router to the socket with the grey cable.</li><li>Plug in the power and switch it on.</li><li>Wait for two minutes.</li><li>Look for the Wi-Fi name and password on the card under the router.</li></ol>`,
    },
    {
      id: '6CQ65vRtbw328GKkXiOMv3',
      title: 'Do I need to tell my old provider?',
      part: 'Changing your service',
      intent: 'discuss_broadband_vague',
      html: `<p><strong>Mostly not.</strong> If both lines use the same network, we tell them for you, and your old service ends on the day that ours begins.</p>
<p>You have to tell them yourself if you come from a cable provider, or keep your old line for something else. Ask for the end to be on your go-live date, so that you aren’t without a line or paying twice.</p>`,
    },
    {
      id: 'gCeZv5c7f1paobbVAx9WS',
      title: 'How do I set up my premium router with eero devices?',
      part: 'Getting connected',
      intent: 'problem_broadband_vague',
      html: `<ol><li>Connect the full fibre box to your router with the white cable.</li><li>Plug in the router and wait until its light is steady.</li><li>Download the eero app, and follow it. It calls your router a modem.</li><li>Put each further eero no more than two rooms away from the last one.</li></ol>
<ctaoutlinebutton title="About the eero lights" href="https://support.example.com/eero-lights"></ctaoutlinebutton>`,
    },
    {
      id: '8sL0wBr0aDbAnDsPeEd5kT',
      title: 'My broadband is slow',
      part: 'Something isn’t working',
      intent: 'problem_broadband_vague',
      html: `<p>First find out whether it’s the line or the Wi-Fi: connect a laptop to the router with a cable, and measure again.</p>
<ul><li><strong>Fast with the cable?</strong> Then it’s the Wi-Fi. Move the router away from the television, the microwave and thick walls.</li><li><strong>Still slow?</strong> Then it’s the line, and we’ll look at it from here.</li></ul>
<bubblelink data-screen="BroadbandActivated">Find out what’s wrong</bubblelink>`,
    },
  ],
};
