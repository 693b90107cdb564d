import { sharedData } from '../core/world';

type Upload = { reference: string; fileName: string; mimeType: string; bytes: Uint8Array<ArrayBuffer> };
type Letter = {
  /** The idempotency key of the request that sent it. */
  key: string | null;
  from: string;
  mailbox: string;
  topic: string;
  subject: string;
  message: string;
  attachments: string[];
  sentAt: Date;
};

/** E-mails, files and feedback from customers, the latest first. */
export const backOffice = sharedData(() => ({
  letters: [] as Letter[],
  uploads: new Map<string, Upload>(),
  feedback: [] as { article: string; feedback: string; freetext?: string | null }[],
  /** The topics with which customers opened the messenger. */
  sessions: [] as { category: string; intent: string }[],
}));
