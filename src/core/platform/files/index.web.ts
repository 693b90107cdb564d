import { buildSettings } from '@/core/buildSettings';
import type { FetchFile } from './types';

export type { RemoteFile } from './types';

const downloads = new Set<string>();

/** Downloads a file into the page's memory. */
export const downloadFile: FetchFile = async ({ url, type, headers }) => {
  const response = await fetch(url, { headers, signal: AbortSignal.timeout(buildSettings.requestLimit) });
  if (!response.ok) throw new Error(`The file's server answered ${response.status}`);
  const file = await response.blob();
  // A phone's PDF reader refuses a file of another type, but a browser would show it.
  if (file.type !== type) throw new Error(`The file's server sent ${file.type}`);
  const path = URL.createObjectURL(file);
  downloads.add(path);
  return path;
};

export async function deleteFile(path: string): Promise<void> {
  URL.revokeObjectURL(path);
  downloads.delete(path);
}

/** Deletes all downloads. */
export async function deleteDownloads(): Promise<void> {
  await Promise.all([...downloads].map(deleteFile));
}
