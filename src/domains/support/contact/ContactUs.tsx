import { ContactOptions } from './ContactOptions';
import type { ContactProps } from './types';
import { useContactChannels } from './useContactChannels';

/** The ways to contact the supplier now. They appear once the channels are known. */
export function ContactUs(props: ContactProps) {
  const { isReady, ...channels } = useContactChannels(props.article);
  return isReady && <ContactOptions {...props} {...channels} />;
}
