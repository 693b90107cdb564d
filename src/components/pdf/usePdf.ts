import { useEffect, useEffectEvent, useState } from 'react';
import { captureException } from '@/core/crash';
import { deleteFile, downloadFile, type RemoteFile } from '@/core/platform/files';
import { getSession } from '@/core/session/onLogout';

export type PdfSource = Omit<RemoteFile, 'type'> & {
  /** The part of the app that crash reports name for a failure. */
  namespace: string;
  /** Called with the path of the downloaded file, or without one if the document can't be shown. */
  onFile?: (path?: string) => void;
  /** Returns the address and headers for another attempt, if they can expire. */
  renew?: () => Promise<Pick<RemoteFile, 'url' | 'headers'>>;
};

/** A log-out deletes the downloaded documents, so one that arrives after it is deleted too. */
async function download(file: RemoteFile) {
  const session = getSession();
  const path = await downloadFile(file);
  if (session !== getSession()) await deleteFile(path);
  return path;
}

/** Downloads a document once. */
export function usePdf({ url, name, headers, namespace, onFile, renew }: PdfSource, isRetry: boolean) {
  const [path, setPath] = useState<string>();
  const [hasFailed, setFailed] = useState(false);

  const fail = (error: unknown) => {
    setFailed(true);
    onFile?.();
    captureException(error, { tags: { namespace }, contexts: { extra: { message: 'Unable to view pdf' } } });
  };
  const start = useEffectEvent(async () => {
    const place = isRetry && renew ? await renew() : { url, headers };
    return download({ ...place, name, type: 'application/pdf' });
  });
  const onSuccess = useEffectEvent((downloaded: string) => {
    setPath(downloaded);
    onFile?.(downloaded);
  });
  const onFailure = useEffectEvent(fail);
  useEffect(() => void start().then(onSuccess, onFailure), []);

  return { path, hasFailed, fail };
}
