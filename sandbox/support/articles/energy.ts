import type { Category } from './article';

/**
 * The order of the articles settles ties in the search. "read meter" gives 3 × 2 + 2 = 8 for both
 * the non-smart and the smart meter article, and the non-smart one is shown first because it
 * stands first. The guide to two rate meters gets 3 × 2 + 1 = 7, as its text has no word that
 * begins with "read". The example reading 05450 is told twice, in the picture's `alt` text and in
 * the sentence beneath, and the drawing `picture:meter` should agree with both. The `alt` text
 * isn't searched, but the sentence is.
 */
export const energy: Category = {
  id: 'energy',
  name: 'Energy',
  parts: ['Meter readings', 'Smart meters', 'Tariffs and prepayment'],
  articles: [
    {
      id: 'rYawS8KGjhgjlkRrg7Zrl',
      title: 'How do I read my non-smart meter?',
      part: 'Meter readings',
      intent: 'report_meter_reading',
      isSuggested: true,
      html: `<p>Write down the black numbers from left to right. Leave out the numbers in red, and those after a decimal point.</p>
<img src="picture:meter" alt="A meter that shows 0 5 4 5 0 in black and 3 in red" width="600" height="300">
<p>This meter reads <strong>05450</strong>. Keep the zeros in front.</p>
<h3>A meter with dials</h3>
<ol><li>Read the dials from left to right.</li><li>If a hand stands between two numbers, take the lower one. Between 9 and 0, take 9.</li><li>Leave out the red dial, and any that says 1/10.</li></ol>
<ctabutton title="Give a meter reading" href="qv://services/energy"></ctabutton>`,
    },
    {
      id: 'xuET4akpKUrt6urCWs5Ns',
      title: 'How do I read my smart meter?',
      part: 'Smart meters',
      intent: 'report_meter_reading',
      html: `<p>Your smart meter sends its readings by itself. If you’d like to see one, or it has lost its connection:</p>
<ol><li>Go to the meter itself, not the display in your home.</li><li>Press <strong>9</strong>, or <strong>A</strong> on meters without numbers, until you see IMP for electricity or VOLUME for gas.</li><li>Write down the numbers before the decimal point.</li></ol>`,
    },
    {
      id: '1YE2SjuU8qPzhylz1NHVzN',
      title: "My smart meter display isn't working properly",
      part: 'Smart meters',
      intent: 'problem_meter_vague',
      html: `<p>The display only shows what your meters know. You’re billed correctly whatever it says.</p>
<h3>Try this first</h3>
<ol><li>Plug it in within ten metres of your electricity meter.</li><li>Switch it off, wait for a minute, and switch it on again.</li><li>Give it half an hour to find the meters.</li></ol>
<p>If it still says that it’s waiting for data, <a href="qv://support/email-us">write to us</a>.</p>`,
    },
    {
      id: '1SqndTVAENeT4XMpVD6Nn5',
      title: 'How to read two rate meters (Economy 7)',
      part: 'Meter readings',
      intent: 'report_meter_reading',
      html: `<p>A meter with two rates counts the hours of the night apart, when electricity costs less. We need <strong>both</strong> numbers.</p>
<ul><li><strong>Night</strong> is also called low, off-peak or rate 1.</li><li><strong>Day</strong> is also called normal, peak or rate 2.</li></ul>
<p>Some meters show them in turns. Wait, or press the button, until the second one comes.</p>
<vimeo id="76979871"></vimeo>`,
    },
    {
      id: '3smARtMeT3rB0oKiNgXy7q',
      title: 'Getting a smart meter',
      part: 'Smart meters',
      intent: 'discuss_smart_meter_vague',
      html: `<p>A smart meter costs you nothing, and our engineer takes two to three hours to fit both. Your gas and electricity are off for up to an hour of them.</p>
<p>Somebody over 18 has to be at home.</p>
<ctabutton title="Book your installation" href="qv://services/energy/smart/upgrade"></ctabutton>`,
    },
    {
      id: '5pR3PaYt0pUpHe1pQv88Zk',
      title: 'Topping up a prepayment meter',
      part: 'Tariffs and prepayment',
      intent: 'problem_prepayment_meter_vague',
      html: `<p>You can top up in the app, or with your key or card at any shop with our sign.</p>
<h3>If you’ve run out</h3>
<p>Your meter has £10 of emergency credit. Put in your key or card, and press the button until the meter offers it. Between 4pm and 10am, and at weekends, your supply isn’t cut off.</p>
<bubblelink data-screen="SupportCallUs">Pre-payment emergency line</bubblelink>`,
    },
  ],
};
