import Files from 'react-native-blob-util';
import { settings } from '@/core/settings';
import type { FetchFile } from './types';

export type { RemoteFile } from './types';

// Only from the cache may a file be shared with another app.
const DOWNLOADS = `${Files.fs.dirs.CacheDir}/downloads`;

/** Downloads into the app's own folder. */
export const downloadFile: FetchFile = async ({ url, name, headers }) => {
  const path = `${DOWNLOADS}/${name}`;
  const download = Files.config({ path }).fetch('GET', url, headers);
  // By itself, Android would wait for a silent server for ever.
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => download.cancel(), settings.requestLimit);
  };
  wait();
  download.progress(wait);
  const response = await download.finally(() => clearTimeout(timer));
  const { status } = response.info();
  if (status < 400) return path;
  response.flush();
  throw new Error(`The file's server answered ${status}`);
};

export const deleteFile = (path: string): Promise<void> => Files.fs.unlink(path);

/** The phone's pickers leave copies of what a customer has attached or photographed. */
const COPIES = ['DocumentPicker', 'ImagePicker'].map((name) => `${Files.fs.dirs.CacheDir}/${name}`);

/** Deletes what was downloaded or copied into the app's own folders, by earlier runs of the app too. */
export async function deleteDownloads(): Promise<void> {
  await Promise.all(
    [DOWNLOADS, ...COPIES].map(async (path) => {
      if (await Files.fs.exists(path)) await Files.fs.unlink(path);
    }),
  );
}
