/*
 * Shows the step of a document upload that `useDocumentUpload` reports as `view`, and hands the
 * customer's choices back to that hook, which holds the state. The caller passes in the start
 * page, so a first upload, a retry and a recheck share the same flow.
 */
import type { ComponentType } from 'react';
import { LoadingOverlayBranded } from '@/components/loading';
import type { Identity } from './identityRules';
import { useDocumentUpload } from './useDocumentUpload';
import { CameraPermissions, ErrorScreen, type StartProps } from './identityCheckSteps';

type Props = {
  account: Identity;
  /** The photos were uploaded, and only the request for their check has failed. */
  hasPhotos: boolean;
  /** The page before the upload. */
  uploadComponent: ComponentType<StartProps>;
};

export function IDDocumentUpload({ account, hasPhotos, uploadComponent: Start }: Props) {
  const { view, isBusy, start, accept, decline, openSettings } = useDocumentUpload(account, hasPhotos);
  // Both camera views use one element, so a permission that becomes blocked updates the open page
  // instead of mounting a new one.
  const isCameraMissing = view === 'camera' || view === 'blockedCamera';
  return (
    <>
      {isCameraMissing && (
        <CameraPermissions
          isBlocked={view === 'blockedCamera'}
          onOpenSettings={openSettings}
          onAccept={accept}
          onDecline={decline}
        />
      )}
      {view === 'error' && <ErrorScreen onRestart={start} />}
      {view === 'start' && <Start onStart={start} />}
      {isBusy && <LoadingOverlayBranded />}
    </>
  );
}
