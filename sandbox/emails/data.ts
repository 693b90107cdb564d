import { randomBytes } from 'node:crypto';
import { sharedData } from '../core/world';

type Email = {
  to: string;
  subject: string;
  text: string;
  sentAt: Date;
  link?: { label: string; path: string };
};

/** The e-mails to all customers, the latest first. */
export const emails = sharedData((world) => {
  const sent: Email[] = [];
  return {
    sent,
    send(email: Omit<Email, 'sentAt'>) {
      sent.unshift({ ...email, sentAt: world.now() });
    },
  };
});

/** The actions behind links in e-mails. Each link works once. */
export const emailLinks = sharedData(() => {
  const actions = new Map<string, () => string>();
  return {
    /** Creates a link and returns its address. The action returns the text that the customer then reads. */
    add(action: () => string) {
      const token = randomBytes(12).toString('hex');
      actions.set(token, action);
      return `emails/links/${token}`;
    },
    follow(token: string) {
      const action = actions.get(token);
      actions.delete(token);
      return action?.();
    },
  };
});
