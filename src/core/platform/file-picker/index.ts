import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import type { PickFiles } from './types';

export type { PickedFile } from './types';
export { usePreview } from './usePreview';

export const pickFiles: PickFiles = async (types) => {
  const { assets } = await getDocumentAsync({ type: types, multiple: true });
  return assets?.map(({ uri, name, size, mimeType: type = 'application/octet-stream' }) => ({
    uri,
    name,
    type,
    size,
    // The fields that the phone's `fetch` reads of a file in a form. It can't read an address, and `File` has a name
    // of its own.
    content: { name, type, bytes: () => new File(uri).bytes() } as never,
  }));
};
