import { z } from 'zod';
import type { PickedFile } from '@/core/platform/file-picker';
import { buildSettings } from '@/core/buildSettings';
import { getSession } from '@/core/session/onLogout';
import { withSession } from '@/core/session/tokens/ownServers';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';

const uploadedAttachments = z.array(
  z.object({ reference: z.string().min(1), fileName: z.string(), mimeType: z.string() }),
);
type UploadedAttachment = z.infer<typeof uploadedAttachments>[number];

/** Longer than for other requests, since megabytes may go over a weak connection. */
const UPLOAD_LIMIT = 6 * buildSettings.requestLimit;

/** Uploads the files of an e-mail. Rejects unless the service has accepted all of them. */
export async function uploadAttachments(
  endpoint: string,
  files: readonly PickedFile[],
  accessToken: string,
): Promise<UploadedAttachment[]> {
  if (files.length === 0) return [];
  const body = new FormData();
  for (const { content, name } of files) body.append('attachments', content, name);
  const send = (token?: string) => {
    const { url, headers } = withSession(endpoint, token);
    return fetch(url, { method: 'POST', headers, body, signal: AbortSignal.timeout(UPLOAD_LIMIT) });
  };
  const session = getSession();
  let response = await send(accessToken);
  // The token may have expired while the customer was writing. After a log-out, the next customer's isn't used.
  if (response.status === 401 && session === getSession()) {
    await refreshTokens({ throwErrors: true });
    response = await send();
  }
  if (response.status !== 200) throw new Error(`The upload was answered with ${response.status}`);
  const uploaded = uploadedAttachments.parse(await response.json());
  if (uploaded.length !== files.length) throw new Error('The upload response has another number of files');
  return uploaded;
}
