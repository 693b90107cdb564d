/*
 * Runs the HTML that `cardPage` returns in an iframe and checks what its inline script does.
 * `openPage` first gives the frame a fake `Spreedly` object and a fake bridge to the app, then
 * writes the page, whose script registers its listeners on the fake. The tests act as the customer
 * through `type` and `submit` and as the vendor through `tell`. They read the results from the
 * fields, the error lines, the vendor's mocks and the messages posted to the app. The clock is set
 * before each test because the page takes today's date when its HTML is built.
 */
import { cardPage } from './cardPage';
import { cardPageColors } from './cardPageColors';

type Message = { type: string; data: Record<string, unknown>; key: string };
type Listener = (...details: unknown[]) => void;

/** Opens the card page in a frame, with a fake of the vendor's script. */
function openPage(options: Partial<Parameters<typeof cardPage>[0]> = {}) {
  // A frame has a window only while it is in a document, so it is appended before `contentWindow`
  // is read. A new frame for each call also keeps the script's top-level constants from clashing
  // with those of an earlier page.
  const frame = document.body.appendChild(document.createElement('iframe'));
  const view = frame.contentWindow!;
  const messages: Message[] = [];
  const listeners: Record<string, Listener> = {};
  const ignore = () => {};
  const vendor = {
    // Keeps one listener per event, which is enough because the script registers each event once.
    on: (event: string, listener: Listener) => (listeners[event] = listener),
    init: jest.fn(),
    tokenizeCreditCard: jest.fn(),
    reload: jest.fn(),
    setStyle: jest.fn(),
    setPlaceholder: ignore,
    setFieldType: ignore,
    setNumberFormat: ignore,
    // Answers at once that the number and CVV are valid, so the outcome of a submit depends on the
    // name and the expiry date alone.
    validate: () => listeners.validation!({ validNumber: true, luhnValid: true, validCvv: true }),
  };
  // This must come before the page is written: the script looks for `window.Spreedly` while the
  // document is being parsed, and without it posts "unavailable" and registers no listeners.
  Object.assign(view, {
    Date,
    Spreedly: vendor,
    ReactNativeWebView: { postMessage: (text: string) => messages.push(JSON.parse(text)) },
  });
  view.document.write(
    cardPage({
      pageKey: 'key',
      environmentKey: 'environment',
      colors: cardPageColors.light,
      buttonLabel: 'Continue',
      showSaveCardDetails: false,
      ...options,
    }),
  );
  view.document.close();
  const byId = (id: string) => view.document.getElementById(id) as HTMLInputElement;
  return {
    view: view as Window & { paint?: (colors: object) => void },
    vendor,
    messages,
    byId,
    // Throws if the script has registered no listener for the event.
    tell: (event: string, ...details: unknown[]) => listeners[event]!(...details),
    // `text` is the whole content of the field after the edit, not just the added characters.
    // Setting `value` from code fires no event, so the input event is sent by hand, with the
    // `inputType` that the expiry date's listener depends on.
    type(id: string, text: string, inputType = 'insertText') {
      byId(id).value = text;
      byId(id).dispatchEvent(new (view as never as typeof globalThis).InputEvent('input', { inputType }));
    },
    // The click submits the form, the script calls `validate`, and the fake calls the script's
    // `submit` in turn. All of this has finished when the click returns.
    submit: () => byId('continue').click(),
    // Lists the texts in page order, with the line for general problems after those of the fields.
    errors: () =>
      [...view.document.querySelectorAll('[role=alert]')].map((line) => line.textContent).filter(Boolean),
  };
}

// April in the UK, and still March on the phone.
beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-31T23:30:00Z') }));
afterEach(() => jest.useRealTimers());

// Today is 1 April 2025 in the UK. 03/25 has 0 years left and month 3 is before 4, so it fails,
// while 04/25 still passes. 12/45 is 20 years ahead, the limit, and 01/46 is 21. The last three
// don't match the pattern of a month from 01 to 12 and a two-digit year.
test.each([
  ['03/25', false],
  ['04/25', true],
  ['12/45', true],
  ['01/46', false],
  ['13/26', false],
  ['00/26', false],
  ['01/2', false],
])('a card that expires in %s is accepted: %s', (expiry, isAccepted) => {
  const page = openPage();
  // Three letters is the shortest name that the page accepts, so only the expiry date can fail
  // here.
  page.type('full_name', 'Ann');
  page.type('expiry_date', expiry);
  page.submit();
  expect(page.errors()).toEqual(isAccepted ? [] : ['Expiry date is not valid']);
  expect(page.vendor.tokenizeCreditCard).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
});

// The value is reduced to digits and rebuilt: "1 / 2039" becomes 012039, the year 2039 loses its
// 20, and 01/39 remains. In "11/20" no two digits follow the 20, so it stays as the year. Deleting
// the slash of "01/" leaves "01", and the script then removes the 1 too; otherwise the slash would
// block further deleting.
test.each([
  ['01', 'insertText', '01/'],
  ['01', 'deleteContentBackward', '0'],
  ['0127', 'insertFromPaste', '01/27'],
  ['1/', 'insertText', '01/'],
  ['11/2039', 'insertFromPaste', '11/39'],
  ['1 / 2039', 'insertFromPaste', '01/39'],
  ['11/20', 'insertText', '11/20'],
])('in the expiry date, "%s" typed by %s becomes "%s"', (typed, inputType, value) => {
  const page = openPage();
  page.type('expiry_date', typed, inputType);
  expect(page.byId('expiry_date').value).toBe(value);
});

test('a card becomes a token, and the page is ready for another one', () => {
  const page = openPage({ showSaveCardDetails: true });
  page.type('full_name', 'Ann Lee');
  page.type('expiry_date', '1127');
  page.byId('saveCardDetails').checked = true;
  page.submit();
  expect(page.vendor.tokenizeCreditCard).toHaveBeenCalledWith({
    full_name: 'Ann Lee',
    month: '11',
    year: '2027',
  });
  const card = { card_type: 'visa' };
  // The script reads the checkbox before it resets the form, so the message still carries `true`.
  // The reset posts nothing, which leaves "token-created" as the last message.
  page.tell('paymentMethod', 'token', card);
  expect(page.messages.at(-1)).toEqual({
    type: 'token-created',
    data: { token: 'token', spreedlyResponse: card, saveCardDetails: true },
    key: 'key',
  });
  expect(page.byId('full_name').value).toBe('');
  expect(page.vendor.reload).toHaveBeenCalled();
});

test("the vendor's errors show at the fields that they are about", () => {
  const page = openPage();
  // The vendor's `year` has no field of its own and shows at the expiry date. An error without a
  // field goes to the general line above the button.
  page.tell('errors', [
    { field: 'number', message: 'Refused' },
    { field: 'year', message: 'Expired' },
    { message: 'Try again' },
  ]);
  expect(page.errors()).toEqual(['Refused', 'Expired', 'Try again']);
});

test('a change of colours keeps what has been typed', () => {
  const page = openPage();
  // Until the vendor is ready, `paint` sets only the page's CSS variables and doesn't call
  // `setStyle`.
  page.tell('ready');
  page.type('full_name', 'Ann');
  page.view.paint!(cardPageColors.dark);
  expect(page.byId('full_name').value).toBe('Ann');
  expect(page.vendor.setStyle).toHaveBeenLastCalledWith(
    'placeholder',
    `color: ${cardPageColors.dark.placeholder};`,
  );
});

test('markup in the label of the button is escaped', () => {
  // The two values take different paths: the label is escaped as HTML, while the key is a literal
  // inside the script, where an unescaped closing tag would end the script early.
  const page = openPage({ buttonLabel: '<img src=x>', pageKey: '</script><img>' });
  expect(page.byId('continue').textContent).toBe('<img src=x>');
  expect(page.view.document.images).toHaveLength(0);
});
