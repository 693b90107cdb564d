/*
 * Plays the share sheet by adding the content to the phone panel's state. A file is represented by
 * its path alone.
 */
import { phone } from '../phone-panel/phone';
import type { SharedFile, SharedText } from './types';

export type { SharedFile, SharedText };

async function share(content: string) {
  if (phone.state.isSharingBroken) throw new Error('The share sheet could not open');
  // Builds a new array, so the previous one stays unchanged.
  phone.set({ shared: [...phone.state.shared, content] });
}

/** The phone panel shows the shared text. */
export const shareText = ({ text }: SharedText): Promise<void> => share(text);

export const shareFile = ({ path }: SharedFile): Promise<void> => share(path);
