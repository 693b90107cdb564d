import Files from 'react-native-blob-util';
import { buildSettings } from '@/core/buildSettings';
import type { FetchFile } from './types';

export type { RemoteFile } from './types';

// Only files in the cache folder can be shared with other apps.
const DOWNLOADS = `${Files.fs.dirs.CacheDir}/downloads`;

/** Downloads a file into the app's own folder. */
export const downloadFile: FetchFile = async ({ url, name, headers }) => {
  const path = `${DOWNLOADS}/${name}`;
  const download = Files.config({ path }).fetch('GET', url, headers);
  // Android has no time limit of its own for a server that doesn't respond.
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => download.cancel(), buildSettings.requestLimit);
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

/** Folders in which the phone's pickers leave copies of files and photos that customers have attached. */
const COPIES = ['DocumentPicker', 'ImagePicker'].map((name) => `${Files.fs.dirs.CacheDir}/${name}`);

/** Deletes downloads and the pickers' copies, also those of earlier runs of the app. */
export async function deleteDownloads(): Promise<void> {
  await Promise.all(
    [DOWNLOADS, ...COPIES].map(async (path) => {
      if (await Files.fs.exists(path)) await Files.fs.unlink(path);
    }),
  );
}
