import { customerData } from '../core/world';

type PushSettings = {
  /** The phones that messages go to. */
  tokens: Set<string>;
  preferences?: { enabled: boolean; changedAt: string };
};

export const pushSettings = customerData((): PushSettings => ({ tokens: new Set() }));
