/*
 * Runs the app against the sandbox and checks a bill's document from opening to deletion: its
 * title and file name, sharing, retrying after a failure, and clean-up at log-out. Downloaded
 * files are blob URLs here, so the tests read them with resolveObjectURL and detect deletion by
 * its returning undefined or by a call to revokeObjectURL. Two tests wrap fetch to delay or alter
 * an answer and restore it at the end.
 */
import { resolveObjectURL } from 'node:buffer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { billing, type Bill } from '@sandbox/bills/data';
import { sessions } from '@sandbox/identity/sessions';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { getMonthString, ukDay } from '@/components/formatters';
import { BillsRoutes } from '../routeNames';
import { BillType, getBillPDFData } from './getBillPDFData';

const app = testApp();
const { sandbox } = app;

/**
 * Relies on the sandbox keeping a customer's bills oldest first.
 */
const newestBill = (): Bill => billing(sandbox.world, sandbox.world.customers[0]!).bills.at(-1)!;
const addressOf = ({ id }: Bill) => `/bills/${id}.pdf`;
const shareButton = () => screen.getByTestId<HTMLButtonElement>('download-bill-pdf-button');
const document = () => screen.findByLabelText('Document');
const fileOf = (pages: HTMLElement) => pages.dataset.file!;

/**
 * Returns once the title is shown, without waiting for the document, so that tests can look at a
 * download that fails or hangs. It expects the first bill in the list to be this month's.
 */
async function openBill() {
  await app.open();
  await app.go(BillsRoutes.Bills);
  await app.press('group-0-bills-list-element-0');
  await screen.findByText(`${getMonthString()}'s bill`);
}

// Age counts calendar months, not elapsed time: 31 December to 1 January is 1. In the last row,
// 23:00 UTC on 31 May is already midnight on 1 June in British Summer Time, and 22:59 UTC on 30
// June is 23:59 the same day, so both fall in June and the age is 0.
test.each([
  ['2024-03-15T12:00:00Z', '2024-05-01T12:00:00Z', "March's bill", 3, 'March2024_QVBill.pdf', 2],
  ['2023-12-31T12:00:00Z', '2024-01-01T12:00:00Z', "December's bill", 12, 'December2023_QVBill.pdf', 1],
  ['2025-05-31T23:00:00Z', '2025-06-30T22:59:00Z', "June's bill", 6, 'June2025_QVBill.pdf', 0],
])('a bill of %s, seen at %s', (issued, now, billTitle, billMonth, billPdfFilename, age) => {
  // The age depends on the current time, so the clock is fixed for this one call. Real timers
  // return before the expectations, so a failing one can't leave the fake clock running.
  jest.useFakeTimers({ now: new Date(now) });
  const data = getBillPDFData(BillType.Bex, Date.parse(issued) / 1000);
  jest.useRealTimers();
  expect(data).toMatchObject({ billTitle, billMonth, billPdfFilename });
  expect(data.billEventTrackingData).toMatchObject({
    month: billMonth,
    age_in_months: age,
    bill_type: 'bex',
  });
});

test('a bill can be read and shared, and is deleted from the phone at log-out', async () => {
  await openBill();
  const file = fileOf(await document());
  expect((await resolveObjectURL(file)!.text()).startsWith('%PDF-')).toBe(true);

  await app.press('download-bill-pdf-button');
  expect(phone.state.shared).toEqual([file]);
  // Today's month and year fit because the opened bill is this month's, which also makes its age
  // 0.
  const { month, year } = ukDay();
  for (const name of ['bill_pdf_viewed', 'bill_pdf_shared']) {
    const [event] = await app.events(name);
    expect(event!.contexts![0]!.data).toEqual({ month, year, age_in_months: 0, bill_type: 'bex' });
  }

  await act(logout);
  await waitFor(() => expect(resolveObjectURL(file)).toBeUndefined());
});

test.each([
  ['the server refuses', 'status'],
  ["isn't a PDF", 'garbage'],
  ['is lost on the way', 'lost'],
])('a bill that %s can be loaded again', async (_, kind) => {
  // The fault applies once, so the first download fails and the retry gets the real document.
  sandbox.faults.add({ path: addressOf(newestBill()), kind, times: 1 });
  await openBill();
  await screen.findByText('Sorry, something went wrong');
  // Without a downloaded file the button is disabled, so the click must share nothing.
  fireEvent.click(shareButton());
  expect(phone.state.shared).toEqual([]);
  // The customer may try again much later.
  sessions(sandbox.world).expireAll();
  await act(async () => fireEvent.click(screen.getByText('Try again')));
  await document();
});

test('a bill that is loading at log-out is deleted when it arrives', async () => {
  const deleted = jest.spyOn(URL, 'revokeObjectURL');
  // Taken before the spy is installed; inside the mock, globalThis.fetch would be the mock itself
  // and call itself without end.
  const answer = globalThis.fetch;
  let arrive = () => {};
  // Holds back the PDF's response until arrive is called, while other requests pass straight
  // through.
  const arrived = new Promise<void>((resolve) => (arrive = resolve));
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const response = await answer(input, init);
    if (String(input).endsWith('.pdf')) await arrived;
    return response;
  });
  await openBill();
  // Makes sure that the download has started before the log-out, or the test would prove nothing
  // about a late file.
  await waitFor(() => expect(String(request.mock.lastCall![0])).toMatch(/\.pdf$/));
  await act(logout);
  // Nothing has been stored yet, so the deletion seen below can only belong to the file that
  // arrives after the log-out.
  expect(deleted).not.toHaveBeenCalled();
  arrive();
  await waitFor(() => expect(deleted).toHaveBeenCalled());
  jest.restoreAllMocks();
});

test('a bill on another company’s server is fetched without the session', async () => {
  const answer = globalThis.fetch;
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const response = await answer(input, init);
    if (!String(input).endsWith('GetBillPdfUrl')) return response;
    // Swaps the host in the address that the API returns. Both names mean this machine, but they
    // are different origins, so the document no longer counts as being on the app's own server.
    return new Response((await response.text()).replaceAll('http://localhost/', 'http://127.0.0.1/'));
  });
  await openBill();
  await waitFor(() => expect(String(request.mock.lastCall![0])).toMatch(/127.0.0.1.*\.pdf$/));
  expect(new Headers(request.mock.lastCall![1]?.headers).has('authorization')).toBe(false);
  jest.restoreAllMocks();
});

test('a bill whose document isn’t ready yet shows a message, and no error', async () => {
  await app.open();
  // One second is enough to pass the date check in BillDetailsScreen, so the message comes from
  // the query for January 1970, which has no document.
  await app.go(BillsRoutes.Details, { bill: { invoiceId: '1', invoiceDate: { seconds: 1 } } });
  await screen.findByText("Sorry, we're still working on getting your full bill ready.");
  expect(screen.queryByText('Try again')).toBeNull();
});
