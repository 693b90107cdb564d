/*
 * Lets the customer choose several files at once and describes each in the form an upload needs.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type { PickFiles } from './types';

export type { PickedFile } from './types';

export const pickFiles: PickFiles = async (types) => {
  const { assets } = await getDocumentAsync({ type: types, multiple: true });
  // A cancelled choice has null assets and gives undefined, not an empty list.
  return assets?.map(({ uri, name, size, mimeType: type = 'application/octet-stream' }) => ({
    uri,
    name,
    type,
    size,
    // A phone's form reads the file from its place.
    content: { uri, name, type } as never,
  }));
};
