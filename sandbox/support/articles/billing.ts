/*
 * Holds the help articles about bills and payments as plain data. `index.ts` puts this category
 * first, flattens its articles into the common list and builds the search index from their titles
 * and text. The position has an effect there: the sort is stable, so of two articles with equal
 * rank, the one that comes earlier in the categories is listed first. Three articles here are
 * marked as suggested.
 */
import type { Category } from './article';

/**
 * Each `part` repeats one of the strings in `parts` letter by letter, so rename both together. The
 * articles aren't grouped by part: one from "Paying your bill" stands between two from
 * "Understanding your bill", so a list by section has to go by `part`, not by position. An
 * `intent` isn't a key, as several articles share `discuss_bill_vague`. Line breaks inside the
 * backticks belong to the HTML. A button's `title` is an attribute, which the search drops, so
 * words that customers may look for belong in the title or the running text.
 */
export const billing: Category = {
  id: 'billing_and_payments',
  name: 'Billing and payments',
  parts: ['Understanding your bill', 'Paying your bill', 'Direct Debit'],
  articles: [
    {
      id: '5NUqieVlqXHMzFOlStmmRu',
      title: 'When will my bill be ready?',
      part: 'Understanding your bill',
      intent: 'discuss_bill_vague',
      isSuggested: true,
      html: `<p>Your bill covers one calendar month and comes out on the <strong>first day of the next month</strong>. We’ll let you know by e-mail and in the app.</p>
<h3>It’s the first, and there’s no bill</h3>
<p>Now and then we need a little longer, for example when we’re waiting for a meter reading. It’s usually there within three working days.</p>
<ctabutton title="See your bills" href="qv://bills"></ctabutton>`,
    },
    {
      id: '7ERkD112cPr81RZ2mK0kCK',
      title: 'When will my first bill be ready?',
      part: 'Understanding your bill',
      intent: 'discuss_bill_vague',
      html: `<p>Your first bill comes out on the first day of the month after your first service goes live.</p>
<p>It can look higher than you expect, because it holds two things:</p>
<ul><li>the days from your go-live date to the end of that month, and</li><li>the month ahead for services that are paid in advance, such as broadband.</li></ul>
<p>From the second bill on, it’s one month at a time.</p>`,
    },
    {
      id: '6csYubuDcH8H3rUnKZvUim',
      title: 'Why is my bill different to my quote?',
      part: 'Understanding your bill',
      intent: 'discuss_bill_vague',
      html: `<p>A quote is our best estimate for an average month. Your bill is what you’ve used.</p>
<h3>The usual reasons</h3>
<ol><li>It was colder, or warmer, than in an average month.</li><li>Your meter was read after a few months of estimates, so the bill catches up.</li><li>You’ve made calls, or used data, that aren’t part of your plan.</li></ol>
<p>Regular meter readings keep surprises away.</p>
<bubblelink data-screen="SubmitAReading">Give a meter reading</bubblelink>`,
    },
    {
      id: '2UedLioDU8zYlEn2aeLnab',
      title: 'A guide to understanding your QV bill',
      part: 'Understanding your bill',
      intent: 'discuss_bill_vague',
      isSuggested: true,
      html: `<h2>One bill for everything</h2>
<p>Every service that you have with us is on one bill, with one total at its end.</p>
<img src="picture:bill" alt="A bill with a line for each service and the total beneath" width="600" height="360">
<h3>What the lines mean</h3>
<ul><li><strong>Energy</strong> is what your meters counted, plus the standing charge for each day.</li><li><strong>Broadband and mobile</strong> are the price of your plan, plus what isn’t part of it.</li><li><strong>Insurance</strong> is this month’s share of your premium.</li><li><strong>Cashback</strong> from your card is taken off at the end.</li></ul>
<h3>Watch it explained</h3>
<youtube id="qvbillguide"></youtube>
<p>If something looks wrong, <a href="qv://support/email-us">write to us</a>, and have the bill’s month at hand.</p>`,
    },
    {
      id: '28JDj8C7dKMdb2UXI3hIEn',
      title: 'How to make a bill payment',
      part: 'Paying your bill',
      intent: 'pay_bill_vague',
      isSuggested: true,
      html: `<p>You can pay your bill in the app with any debit or credit card.</p>
<ol><li>Open <strong>Payments</strong> from Home.</li><li>Press <strong>Make a payment</strong> and choose how much.</li><li>Choose a card, or add one.</li><li>Your bank may ask you to confirm it.</li></ol>
<p>It’s on your account at once, and you’ll get a confirmation by e-mail.</p>
<ctabutton title="Make a payment" href="qv://bill-payment-form"></ctabutton>`,
    },
    {
      id: 'eaXhtavWE1Duf1GfWLDZP',
      title: 'Where can I get a copy of my bill?',
      part: 'Understanding your bill',
      intent: 'request_bill_copy',
      html: `<p>Every bill is in the app for as long as you’re with us. Open the bill, then press the download mark at the top to keep it as a PDF.</p>
<ctaoutlinebutton title="See your bills" href="qv://bills"></ctaoutlinebutton>
<p>For a bill on paper, choose so in your billing preferences. There’s a small charge for each one.</p>`,
    },
    {
      id: '73zPhBtoWp7G3wqtZEWbzL',
      title: 'How do I add or change a Direct Debit?',
      part: 'Direct Debit',
      intent: 'change_direct_debit',
      html: `<p>With a Direct Debit your bill is paid by itself, around two weeks after it comes out. You’ll need your sort code and account number.</p>
<h3>Changing it close to a payment</h3>
<p>A change takes up to five working days. If your next payment is sooner, it’s still taken from the old account.</p>
<p>You’re protected by the Direct Debit Guarantee: if a payment is wrong, your bank gives it back at once.</p>`,
    },
    {
      id: '4bIlLPaYm3nT5tRuGg1E2x',
      title: 'I can’t pay my bill',
      part: 'Paying your bill',
      intent: 'problem_paying_bill',
      html: `<p>Please tell us <strong>as early as you can</strong>. You’re not the only one, and there’s almost always a way.</p>
<ul><li>We can spread what you owe over several months.</li><li>We can move your payment to the day after you’re paid.</li><li>We can see which grants and discounts you can get.</li></ul>
<bubblelink data-screen="SupportCallUs">Call us about it</bubblelink>
<p>Free advice that has nothing to do with us: <a href="tel:08001381111">0800 138 1111</a>.</p>`,
    },
  ],
};
