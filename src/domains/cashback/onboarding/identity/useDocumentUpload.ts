/*
 * Takes the customer through one upload of identity document photos, and holds which view the
 * screen shows meanwhile. `start` settles the camera permission first. `upload` then fetches a
 * token, opens the capture and hands the state of the account to `documentCheck`. A missing token
 * or a failed capture ends in a view, and doesn't reach the request for the check.
 */
import { useState } from 'react';
import { captureMessage } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { uptime } from '@/core/platform/clock';
import { type IdentityCheckError, startIdentityCheck } from '@/core/platform/identity-check';
import { openAppSettings } from '@/core/platform/links';
import { getSession } from '@/core/session/onLogout';
import { usePromiseState } from '@/components/hooks';
import { getCameraPermissions, isBlocked, isGranted } from '@/components/permissions';
import { documentCheck } from './documentCheck';
import { GetCbcGetOnfidoSdkTokenDocument } from './identity.generated';
import { checkStateOf, type Identity } from './identityRules';

const tags = { namespace: 'cashback' };

/** Fetches the token for one upload. It stays out of the cache. */
async function fetchToken() {
  const { data } = await client
    .query({
      query: GetCbcGetOnfidoSdkTokenDocument,
      variables: { caller: 'MyAccountMobileApp' },
      fetchPolicy: 'no-cache',
      context: { withCastleToken: true },
    })
    .catch(() => ({ data: undefined }));
  // Undefined stands for a failed request as well as for an answer without a token, because the
  // catch above turns an error into missing data.
  return data?.cbcGetOnfidoSDKToken;
}

type View = 'start' | 'camera' | 'blockedCamera' | 'error';

/** Uploads photos of the customer's identity document, and requests a check of them. */
export function useDocumentUpload(account: Identity, hasPhotos: boolean) {
  const [view, setView] = useState<View>('start');

  const fail = (error: unknown) => {
    const { code, message } = error as Partial<IdentityCheckError>;
    if (code === 'userExit') return setView('start');
    if (code === 'cameraPermission') return showCameraExplainer();
    const extra = { error, errorCode: code, errorMessage: message };
    captureMessage('Error uploading ID documents to Onfido', { tags, contexts: { extra } });
    return setView('error');
  };
  const showCameraExplainer = async () =>
    setView((await isBlocked(getCameraPermissions)) ? 'blockedCamera' : 'camera');

  const [upload, isBusy] = usePromiseState(async () => {
    const session = getSession();
    // Photos that were uploaded before are kept. Another run skips the token and the capture, and
    // only requests the check again.
    if (!hasPhotos) {
      const sdkToken = await fetchToken();
      if (!sdkToken) {
        captureMessage('Onfido SDK token missing', { tags });
        return setView('error');
      }
      const flowSteps = { welcome: true, captureDocument: {} };
      try {
        await startIdentityCheck({ sdkToken, flowSteps, theme: 'automatic' });
      } catch (error) {
        return fail(error);
      }
    }
    // The capture can take a while. If the session has changed since the start, `account` belongs
    // to the earlier one, and no check is requested for it.
    if (session !== getSession()) return undefined;
    return void documentCheck.run('customer', { state: checkStateOf(account), sentAt: uptime() });
  });

  return {
    view: hasPhotos ? 'error' : view,
    isBusy,
    start: async () => {
      if (hasPhotos || (await isGranted(getCameraPermissions))) await upload();
      else await showCameraExplainer();
    },
    accept: () => void upload(),
    decline: () => setView('start'),
    openSettings: () => void openAppSettings(),
  };
}
