import { Platform } from 'react-native';
import Files from 'react-native-blob-util';
import { settings } from '@/app/settings';
import type { FetchFile } from './types';

export type { RemoteFile } from './types';

// Only from the cache may a file be shared with another app.
const DOWNLOADS = `${Files.fs.dirs.CacheDir}/downloads`;

/** Downloads into the app's own folder. */
export const downloadFile: FetchFile = async ({ url, name, headers }) => {
  const path = `${DOWNLOADS}/${name}`;
  const response = await Files.config({ path, timeout: settings.requestLimit }).fetch('GET', url, headers);
  const { status } = response.info();
  if (status < 400) return path;
  response.flush();
  throw new Error(`The file's server answered ${status}`);
};

/**
 * Downloads for the customer to keep. Android's download manager does it and tells them with a notification. On iOS
 * the file waits in the app's folder until it is shared.
 */
export const saveFile: FetchFile = async (file) => {
  if (Platform.OS === 'ios') return downloadFile(file);
  const { url, name, type, headers } = file;
  const response = await Files.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      title: name,
      description: 'File downloaded by download manager.',
      mime: type,
      mediaScannable: true,
      // Anywhere else the system deletes it when it needs the room.
      storeInDownloads: true,
    },
  }).fetch('GET', url, headers);
  return response.path();
};

export const deleteFile = (path: string): Promise<void> => Files.fs.unlink(path);

/** Deletes what was downloaded into the app's own folder, by earlier runs of the app too. */
export async function deleteDownloads(): Promise<void> {
  if (await Files.fs.exists(DOWNLOADS)) await Files.fs.unlink(DOWNLOADS);
}
