import { randomBytes } from 'node:crypto';
import { sharedData } from '../core/world';

type Email = {
  to: string;
  subject: string;
  text: string;
  sentAt: Date;
  link?: { label: string; path: string };
};

/** What has reached the customers' inboxes, the latest first. */
export const emails = sharedData((world) => {
  const sent: Email[] = [];
  return {
    sent,
    send(email: Omit<Email, 'sentAt'>) {
      sent.unshift({ ...email, sentAt: world.now() });
    },
  };
});

/** What the links in e-mails do, once each. */
export const emailLinks = sharedData(() => {
  const actions = new Map<string, () => string>();
  return {
    /** The path of a link. The action says what has become of it. */
    add(action: () => string) {
      const token = randomBytes(12).toString('hex');
      actions.set(token, action);
      return `/emails/links/${token}`;
    },
    follow(token: string) {
      const action = actions.get(token);
      actions.delete(token);
      return action?.();
    },
  };
});
