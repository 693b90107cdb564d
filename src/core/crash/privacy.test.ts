/*
 * Checks that reports carry neither tokens nor customers' entries. The first test starts the
 * reporter, provokes errors and reads the reports that arrive in the sandbox, so it covers the
 * whole path from the error to the request. The second calls withoutQueries directly with
 * addresses of several forms.
 */
import { waitFor } from '@testing-library/react';
import { crashReports } from '@tests/support/crashReports';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { client } from '@/core/graphql/client';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { ResetPasswordDocument } from '@/auth/resetPassword/resetPassword.generated';
import { refreshTokenAtom } from '@/core/session/state/auth';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';
import { captureException, initSentry } from '.';
import { beforeSend } from '@/shell/crash/beforeSend';
import { withoutQueries } from './privacy';

const sandbox = testSandbox();

it('keeps tokens and customers’ entries out of reports and breadcrumbs', async () => {
  // The SDK leaves requests to its own host out of the breadcrumbs. In the sandbox all services share one host.
  jest.replaceProperty(
    buildSettings as { crashReportDsn: string },
    'crashReportDsn',
    'http://key@127.0.0.1/servers/1',
  );
  jest.spyOn(console, 'log').mockReturnValue();
  void initSentry(beforeSend);
  // The start isn't awaited. The arrival of this report shows that the reporter runs before the
  // steps below rely on it. It also takes index 0 in the list of reports.
  captureException(new Error('Start'));
  await waitFor(() => expect(crashReports(sandbox)).toHaveLength(1));

  const old = logIn(sandbox);
  await refreshTokens();
  // Logs the token twice, in an address and inside an object, because the two are removed in
  // different ways.
  console.log(`See ${buildSettings.identityUrl}/token?refresh_token=${old.refresh_token}`, old);
  // The message quotes both variables of the mutation below, as a server does with invalid input.
  sandbox.faults.add({
    operation: 'ResetPassword',
    kind: 'error',
    message: 'No account 4007 of a@b.example',
  });
  const variables = { email: 'a@b.example', accountNumber: '4007' };
  await expect(client.mutate({ mutation: ResetPasswordDocument, variables })).rejects.toThrow('No account');
  await waitFor(() => expect(crashReports(sandbox)).toHaveLength(2));

  // A screen reports the same error with what it knows, and once.
  await client.mutate({ mutation: ResetPasswordDocument, variables }).catch((error) => {
    console.log('Failed', error);
    captureException(error, { tags: { mine: 'kept' } });
    window.dispatchEvent(Object.assign(new Event('unhandledrejection'), { reason: error }));
    captureException(new Error('The screen has failed', { cause: error }));
  });
  // The five are the start, one for each of the two failed mutations, the screen's own report and
  // the wrapping error. The rejection event adds none, since its error has been reported already.
  await waitFor(() => expect(crashReports(sandbox)).toHaveLength(5));
  const [ofScreen, wrapped] = crashReports(sandbox).slice(-2);
  expect(ofScreen).toMatchObject({
    tags: { mine: 'kept' },
    exception: { values: [{ value: 'No account … of …' }] },
  });
  // The cause is missing from the values, and with it the server's message.
  expect(wrapped?.exception?.values?.map(({ value }) => value)).toEqual(['The screen has failed']);
  expect(JSON.stringify(crashReports(sandbox))).not.toContain('a@b.example');

  const [, report] = crashReports(sandbox);
  // Breadcrumbs without an address give an empty list, which flatMap drops.
  const addresses = report?.breadcrumbs?.flatMap(({ data }) => data?.url ?? []);
  expect(addresses).toEqual([`${buildSettings.identityUrl}/token`, buildSettings.graphqlUrl]);
  const sent = JSON.stringify(report);
  const secrets = [old.access_token, old.refresh_token, store.get(refreshTokenAtom), 'a@b.example', '4007'];
  for (const secret of secrets) expect(sent).not.toContain(secret);
});

it('cuts queries and keys from addresses in every field', () => {
  // The key has 20 characters with digits, just enough to be blanked as a whole part of a path. In
  // the script's name it stays, because that part goes on with ".js". "Is it so? Yes." has no
  // slash, so its question mark starts no query.
  const cut = withoutQueries({
    spans: [{ description: 'GET https://a.example/b/c?d=e#f', data: { 'http.query': '?d=e', status: 200 } }],
    texts: ['/token?refresh_token=1 and "/x#y"', 'larkspire://login?code=1', 'Is it so? Yes.'],
    documents: ['https://a.example/files/0b5c7f1e2d3a49588776/read', '/index-0b5c7f1e2d3a49588776.js'],
  });
  expect(cut).toEqual({
    spans: [{ description: 'GET https://a.example/b/c', data: { status: 200 } }],
    texts: ['/token and "/x"', 'larkspire://login', 'Is it so? Yes.'],
    documents: ['https://a.example/files/…/read', '/index-0b5c7f1e2d3a49588776.js'],
  });
});
