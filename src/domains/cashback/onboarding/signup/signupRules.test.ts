/*
 * Pins the signup rules for names, titles, ages, mobile numbers and offer end dates against a
 * clock fixed at half past midnight on 15 June 2027, UK time. Validation cases change one field of
 * a valid person and read the first error message. The remaining cases compare people, check the
 * data prepared for sending, and parse offer dates.
 */
import { configureDates } from '@/shell/start/configureDates';
import { isSamePerson, NOBODY, prepareData } from './cardHolder';
import { ahead } from './useCardFees';
import { cardHolderValidation } from './validation';

const ada = {
  firstName: 'Ada',
  lastName: 'Reed',
  dateOfBirth: '02/03/1990',
  mobile: '07700 900123',
  email: 'ada@example.com',
};

beforeAll(() => {
  configureDates();
  // Half past midnight in the UK, and still the day before in UTC.
  jest.useFakeTimers({ now: new Date('2027-06-14T23:30:00Z'), doNotFake: ['queueMicrotask'] });
});
afterAll(() => jest.useRealTimers());

/**
 * An undefined result means the data passed. Since ada is valid as she stands, a message comes
 * from the changed field.
 */
const messageFor = (change: Partial<typeof ada>) =>
  cardHolderValidation.safeParse({ ...ada, ...change }).error?.issues[0]?.message;

// Drew starts like a title yet must pass. The name with "St." is tried as a last name, with Ada
// standing in as the first name.
test.each([
  'Zoë',
  'O’Brien',
  "O'Brien",
  'Nguyễn',
  'Jose\u0301',
  'मीरा',
  'Jean-Luc',
  'St. John Smith',
  'Drew',
  'Нина',
])('%s is a valid name', (name) =>
  expect([
    messageFor({ firstName: name === 'St. John Smith' ? 'Ada' : name }),
    messageFor({ lastName: name }),
  ]).toEqual([undefined, undefined]),
);

test.each(['Mr', 'Dr. Ada', 'mrs Ada', 'Rt. Hon Ada', 'Mr'])(
  '"%s" is refused because of the title',
  (firstName) =>
    expect(messageFor({ firstName })).toBe("Please only enter a first name (don't include your title)"),
);

// The limits are exact days in the UK: born 15/06/2009 is 18 today, born a day later isn't. At the
// other end, 200 years is refused and one day less passes.
test.each([
  ['15/06/2009', undefined],
  ['16/06/2009', 'You must be 18 to use a Cashback Card'],
  ['15/06/1827', 'Please enter a valid date of birth'],
  ['16/06/1827', undefined],
  ['31/02/1990', 'Please enter a valid date of birth'],
  ['01/25/1990', 'Please enter a valid date of birth'],
  ['29/02/1992', undefined],
  ['1/2/1990', 'Please enter a valid date of birth'],
  ['', "Please enter the cardholder's date of birth"],
])('the date of birth "%s" gives the error %s', (dateOfBirth, message) =>
  expect(messageFor({ dateOfBirth })).toBe(message),
);

test.each([
  ['', 'Please enter a valid mobile number.'],
  ['12345', 'Please enter a valid mobile number.'],
  ['call 07700 900123', 'Please enter a valid mobile number.'],
  ['+353 85 012 3456', undefined],
  [' +44 7700 900123', undefined],
])('the mobile number "%s" gives the error %s', (mobile, message) =>
  expect(messageFor({ mobile })).toBe(message),
);

test('Names with different apostrophes belong to the same person', () => {
  const nora = { ...NOBODY, firstName: 'Nora', lastName: "O'Brien", dateOfBirth: '01/01/1990' };
  expect(isSamePerson(nora, { ...nora, firstName: 'nora ', lastName: 'O’Brien' })).toBe(true);
  expect(isSamePerson(nora, { ...nora, dateOfBirth: '02/01/1990' })).toBe(false);
});

// The empty object matches the main cardholder, who comes first in the list.
test.each([
  ['O’Brien', "O'Brien"],
  [' Jose\u0301 ', 'José'],
  ['Anne‐Marie', 'Anne-Marie'],
])('The name "%s" is sent as "%s", which the issuer accepts', (lastName, sent) =>
  expect(prepareData(ada, { ...ada, lastName }).cardHolders).toMatchObject([{}, { lastName: sent }]),
);

// July falls in British Summer Time, so the offset is +01:00, while January has +00:00.
test.each([
  ['04/07/1991', '1991-07-04T00:00:00.000+01:00'],
  ['04/01/1991', '1991-01-04T00:00:00.000+00:00'],
])('The typed date of birth %s is sent as midnight in the UK', (dateOfBirth, sent) =>
  expect(prepareData(ada, { ...ada, dateOfBirth }).cardHolders).toMatchObject([{}, { dateOfBirth: sent }]),
);

// A date without a time means midnight in the UK, so 15 June is already over at 00:30. A time in
// UTC is converted: 23:31Z becomes 00:31 the next day.
test.each([
  ['2027-06-15', undefined],
  ['2027-06-16', '16 June 2027 00:00'],
  ['2027-06-15T00:31', '15 June 2027 00:31'],
  ['2027-06-15T00:29', undefined],
  ['2027-06-14T23:31:00Z', '15 June 2027 00:31'],
  ['soon', undefined],
  ['', undefined],
])('an offer with the end date "%s" ends at %s', (text, shown) =>
  expect(ahead(text)?.format('D MMMM YYYY HH:mm')).toBe(shown),
);
