/*
 * Lays out a bill as a flat list of texts and boxes, which writePdf turns into a one-page PDF. The
 * header and customer details have fixed positions, while the charge rows grow downwards and
 * everything after them is placed relative to their end. Marks are drawn in list order, so a
 * coloured box must come before the text on top of it.
 */
import type { Customer } from '../customers';
import { totalOf, type Bill } from './data';
import { PAGE, writePdf, type Mark } from './pdf';

const MARGIN = 48;
const RIGHT = PAGE.width - MARGIN;

const PURPLE = [0.33, 0, 0.57] as const;
const GREY = [0.44, 0.44, 0.44] as const;
const PALE = [0.96, 0.93, 0.98] as const;
const WHITE = [1, 1, 1] as const;

/**
 * A summer bill comes out at 23:00 UTC on the day before, so without the UK time zone a bill of 1
 * July could be printed as a June one.
 */
const inUk = { timeZone: 'Europe/London' } as const;

/**
 * The sign goes before the pound sign: -31500 gives "- £315.00" and 123456 gives "£1,234.56".
 */
const pounds = (pence: number) =>
  `${pence < 0 ? '- ' : ''}£${(Math.abs(pence) / 100).toLocaleString('en-GB', { minimumFractionDigits: 2 })}`;

export function billPdf(customer: Customer, bill: Bill, readings: readonly string[] = []) {
  const month = bill.issuedAt.toLocaleDateString('en-GB', { ...inUk, month: 'long', year: 'numeric' });
  const day = bill.issuedAt.toLocaleDateString('en-GB', { ...inUk, dateStyle: 'long' });
  const name = `${customer.firstName} ${customer.lastName}`;
  // With isRight, x is the right edge of the text, so the amounts line up on the right margin.
  const charges = bill.charges.flatMap(({ name: service, pence }, index): Mark[] => {
    const y = 344 + 36 * index;
    return [
      { text: service, x: MARGIN, y, size: 16 },
      { text: pounds(pence), x: RIGHT, y, size: 16, isRight: true },
      { x: MARGIN, y: y + 12, width: RIGHT - MARGIN, height: 0.5, color: GREY },
    ];
  });
  // Where the next row would start. Three charges have their baselines at 344, 380 and 416, so end
  // is 452, the pale band covers 450 to 498 and the total stands at 480.
  const end = 344 + 36 * bill.charges.length;
  return writePdf(`${month} bill`, [
    { x: 0, y: 0, width: PAGE.width, height: 112, color: bill.isNewDesign ? PURPLE : GREY },
    { text: 'QV', x: MARGIN, y: 72, size: 40, font: 'bold', color: WHITE },
    { text: 'Your household bill', x: 130, y: 68, size: 16, color: WHITE },
    {
      text: bill.leftHome ? 'Your final bill' : `Your ${month} bill`,
      x: MARGIN,
      y: 172,
      size: 26,
      font: 'bold',
      color: PURPLE,
    },
    { text: name, x: MARGIN, y: 204, size: 16 },
    { text: `Account number ${customer.accountNumber}`, x: MARGIN, y: 228, size: 16 },
    { text: `Issued on ${day}`, x: MARGIN, y: 252, size: 16 },
    {
      text: bill.leftHome ? `For ${bill.leftHome}, and your other services` : 'What you have used',
      x: MARGIN,
      y: 304,
      size: 18,
      font: 'bold',
    },
    ...charges,
    { x: MARGIN - 12, y: end - 2, width: RIGHT - MARGIN + 24, height: 48, color: PALE },
    { text: totalOf(bill) < 0 ? 'In credit' : 'Total', x: MARGIN, y: end + 28, size: 18, font: 'bold' },
    { text: pounds(totalOf(bill)), x: RIGHT, y: end + 28, size: 18, font: 'bold', isRight: true },
    { text: 'All prices include VAT.', x: MARGIN, y: end + 76, size: 13, color: GREY },
    ...readings.map((text, place) => ({ text, x: MARGIN, y: end + 102 + 20 * place, size: 13, color: GREY })),
  ]);
}
