import { useEffect, useEffectEvent, useState } from 'react';
import { captureException } from '@/core/crash';
import { deleteFile, downloadFile, type RemoteFile } from '@/core/platform/files';
import { getSession } from '@/core/session/onLogout';

export type PdfSource = Omit<RemoteFile, 'type'> & {
  /** The part of the app that a failure is reported for. */
  namespace: string;
  /** Told where the document lies on the phone, and with nothing if it can't be used. */
  onFile?: (path?: string) => void;
};

/** Log-out deletes the documents on the phone, so that one that arrives later mustn't stay either. */
async function download(file: RemoteFile) {
  const session = getSession();
  const path = await downloadFile(file);
  if (session !== getSession()) await deleteFile(path);
  return path;
}

/** Brings a document to the phone, once. */
export function usePdf({ url, name, headers, namespace, onFile }: PdfSource) {
  const [path, setPath] = useState<string>();
  const [hasFailed, setFailed] = useState(false);

  const fail = (error: unknown) => {
    setFailed(true);
    onFile?.();
    captureException(error, { tags: { namespace }, contexts: { extra: { message: 'Unable to view pdf' } } });
  };
  const start = useEffectEvent(() => download({ url, name, type: 'application/pdf', headers }));
  const onSuccess = useEffectEvent((downloaded: string) => {
    setPath(downloaded);
    onFile?.(downloaded);
  });
  const onFailure = useEffectEvent(fail);
  useEffect(() => void start().then(onSuccess, onFailure), []);

  return { path, hasFailed, fail };
}
