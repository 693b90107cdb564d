/*
 * Tells the server which app, version and platform sends an operation. The headers are set at each
 * request, beside those of other links, before the operation goes on.
 */
import { ApolloLink } from '@apollo/client';
import { buildSettings } from '@/core/buildSettings';
import { deviceInfo } from '@/core/platform/device';
import { setHeaders } from './headers';

export const appVersionLink = new ApolloLink((operation, forward) => {
  const { os, systemName, version, buildNumber } = deviceInfo;
  setHeaders(operation, {
    'client-name': buildSettings.clientNames.supplier,
    'client-version': `${systemName} ${version} (${buildNumber})`,
    'qv-client-name': `my-account-${os}-app`,
    'qv-client-version': version,
  });
  return forward(operation);
});
