/*
 * Hands text or a file to the phone's share sheet. Other failures than a cancelled sheet still
 * reject.
 */
import { Platform } from 'react-native';
import Share from 'react-native-share';
import type { SharedFile, SharedText } from './types';

export type { SharedFile, SharedText };

/** Opens the share sheet. Closing it without a choice isn't an error. */
export async function shareText({ text, copyText = text }: SharedText): Promise<void> {
  const item = { type: 'text', content: text } as const;
  // On iOS "Copy" gets `copyText` and other actions get `text`. Elsewhere `copyText` is ignored.
  await Share.open({
    failOnCancel: false,
    ...(Platform.OS === 'ios'
      ? {
          activityItemSources: [
            {
              placeholderItem: item,
              item: { default: item, copyToPasteBoard: { type: 'text', content: copyText } },
            },
          ],
        }
      : { message: text }),
  });
}

export async function shareFile({ path, type }: SharedFile): Promise<void> {
  await Share.open({ url: `file://${path}`, type, failOnCancel: false });
}
