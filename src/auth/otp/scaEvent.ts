import { customerScaFieldsEntity } from './analytics';

/** The properties and context that all events of the security check share. */
export const scaEvent = (journey: string) =>
  [{}, { contexts: [customerScaFieldsEntity({ journey })] }] as const;
