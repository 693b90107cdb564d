import { useState } from 'react';
import { captureException, captureMessage } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { uptime } from '@/core/platform/clock';
import { IdentityCheckError, startIdentityCheck } from '@/core/platform/identity-check';
import { openAppSettings } from '@/core/platform/links';
import { getSession } from '@/core/session/onLogout';
import { usePromiseState } from '@/components/hooks';
import { getCameraPermissions, isBlocked, isGranted } from '@/components/permissions';
import { documentCheck } from './documentCheck';
import { GetCbcGetOnfidoSdkTokenDocument } from './identity.generated';
import { checkStateOf, type Identity } from './identityRules';

const tags = { namespace: 'cashback' };

function report(error: unknown) {
  if (!(error instanceof IdentityCheckError)) return captureException(error, { tags });
  const extra = { error, errorCode: error.code, errorMessage: error.message };
  captureMessage('Error uploading ID documents to Onfido', { tags, contexts: { extra } });
}

/** Takes and uploads the photos. Each attempt needs a new token, which stays out of the cache. */
async function takePhotos() {
  const { data } = await client
    .query({
      query: GetCbcGetOnfidoSdkTokenDocument,
      variables: { caller: 'MyAccountMobileApp' },
      fetchPolicy: 'no-cache',
      context: { withCastleToken: true },
    })
    .catch(() => ({ data: undefined }));
  const sdkToken = data?.cbcGetOnfidoSDKToken;
  if (!sdkToken) throw new Error('Onfido SDK token missing');
  await startIdentityCheck({
    sdkToken,
    flowSteps: { welcome: true, captureDocument: {} },
    theme: 'automatic',
  });
}

type View = 'start' | 'camera' | 'blockedCamera' | 'error';

/** Uploads photos of the customer's identity document, and requests a check of them. */
export function useDocumentUpload(account: Identity, hasPhotos: boolean) {
  const [view, setView] = useState<View>('start');

  const fail = (error: unknown) => {
    const code = error instanceof IdentityCheckError ? error.code : undefined;
    if (code === 'userExit') return setView('start');
    if (code === 'cameraPermission') return showCameraExplainer();
    report(error);
    return setView('error');
  };
  const showCameraExplainer = async () =>
    setView((await isBlocked(getCameraPermissions)) ? 'blockedCamera' : 'camera');

  const [upload, isBusy] = usePromiseState(async () => {
    const session = getSession();
    try {
      if (!hasPhotos) await takePhotos();
    } catch (error) {
      await fail(error);
      return;
    }
    if (session !== getSession()) return;
    void documentCheck.run('customer', { state: checkStateOf(account), sentAt: uptime() });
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
