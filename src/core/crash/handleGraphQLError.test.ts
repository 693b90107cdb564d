/*
 * Checks which GraphQL errors reach the crash reporter and what their reports contain. The
 * reporter is mocked, so reportsOf can hand errors to the handler and read back the captured
 * calls. One test compares the filters with the .graphql files instead. It reads the relative path
 * src, so the tests must run from the project's root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { captureException } from '@/core/platform/crash-reporter';
import { handleGraphQLError } from './handleGraphQLError';
import { sentryConfig } from './sentryConfig';

jest.mock('@/core/platform/crash-reporter');

/**
 * Has two headers that must be dropped and one that must stay, and variables with a nested list
 * and a null, which masking has to walk through.
 */
const operation = (operationName: string) => ({
  operationName,
  variables: { email: 'alex@example.com', cards: [{ cvv: '123', amount: 2000, note: null }] },
  query: { loc: { source: { body: `query ${operationName} { a }` } } },
  getContext: () => ({
    headers: { authorization: 'Bearer a', 'castle-token': 'b', 'client-name': 'c' },
  }),
});

const reportsOf = (operationName: string, ...errors: Parameters<typeof handleGraphQLError>[0]) => {
  // Clears the calls of earlier cases, since the counts below are for one call of the handler.
  const capture = jest.mocked(captureException).mockClear();
  handleGraphQLError(errors, { data: { pin: '1234', list: [{ id: 1 }] } }, operation(operationName));
  return capture.mock.calls as [Error, unknown][];
};

// The pairs show the limits of the match. Texts and operation names are case-sensitive, a code
// counts only in the extensions and not in the message, and an operation's filter doesn't apply to
// another operation.
it.each([
  ['Any', { message: 'InputValidationError: email' }, false],
  ['Any', { message: 'inputvalidationerror' }, true],
  ['Any', { message: 'AccountProcessing' }, false],
  ['Any', { message: 'No', extensions: { code: 'UNAUTHENTICATED' } }, false],
  ['Any', { message: 'UNAUTHENTICATED' }, true],
  ['GetCBCWallets', { message: 'SCA is required' }, false],
  ['GetCbcWallets', { message: 'SCA is required' }, true],
  ['SetupDirectDebit', { message: 'There is no postal address for account 1' }, false],
  ['EnergyMRAccountMeters', { message: 'No', extensions: { code: 'NO_SERVICES' } }, false],
  ['EnergyMRAccount', { message: 'No', extensions: { code: 'NO_SERVICES' } }, true],
])('in the operation %s, the error %j is reported: %s', (operationName, error, isReported) => {
  expect(reportsOf(operationName, error)).toHaveLength(isReported ? 1 : 0);
});

it('names the app’s own operations in its filters', () => {
  const documents = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .map((file) => readFileSync(`src/${file}`, 'utf8'));
  // Finds only names that follow "query " or "mutation " at the very start of a line.
  const operations = documents.flatMap((document) => document.match(/(?<=^(query|mutation) )\w+/gm) ?? []);
  const filters = Object.values(sentryConfig.outboundFilter.gql);
  // Each filter key must be an operation's name or "global". A renamed operation fails here, where
  // otherwise its filter would silently stop matching.
  expect(['global', ...operations]).toEqual(expect.arrayContaining(filters.flatMap(Object.keys)));
});

it('reports each error with its operation, but without the customer’s entries', () => {
  // Only the first message quotes an entry from the variables, so it alone is blanked. Three
  // errors in one response give three reports.
  const errors = ['"alex@example.com" is taken', 'Two', 'Three'].map((message) => ({ message }));
  const reports = reportsOf('Join', ...errors);
  expect(reports.map(([error]) => error.message)).toEqual([
    'GQL - Join - "…" is taken',
    'GQL - Join - Two',
    'GQL - Join - Three',
  ]);
  expect(reports[0]).toEqual([
    expect.objectContaining({ name: '"…" is taken' }),
    {
      contexts: {
        operation: {
          variables: '{"email":"string","cards":[{"cvv":"string","amount":"number","note":null}]}',
          requestHeaders: { 'client-name': 'c' },
        },
        response: { data: '{"pin":"string","list":[{"id":"number"}]}', extensions: '{}' },
      },
      extra: { query: 'query Join { a }' },
      tags: { graphqlOperation: 'Join' },
      fingerprint: ['Join', '"…" is taken'],
    },
  ]);
});
