import { phone } from '../phone-panel/phone';
import type { FetchFile } from './types';

export type { RemoteFile } from './types';

/** Downloads into the app's own folder, which in a browser is the page's memory. */
export const downloadFile: FetchFile = async ({ url, headers }) => {
  const response = await fetch(url, { headers });
  if (!response.ok) throw new Error(`The file's server answered ${response.status}`);
  return URL.createObjectURL(await response.blob());
};

/** Downloads for the customer to keep. */
export const saveFile: FetchFile = async (file) => {
  const path = await downloadFile(file);
  const link = document.createElement('a');
  link.href = path;
  link.download = file.name;
  link.click();
  phone.set({ saved: [...phone.state.saved, file.name] });
  return path;
};

export const deleteFile = async (path: string): Promise<void> => URL.revokeObjectURL(path);
