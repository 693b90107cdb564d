import { customerScaFieldsEntity } from '@/auth/analytics';

/** What every event of the check is sent with. */
export const scaEvent = (journey: string) =>
  [{}, { contexts: [customerScaFieldsEntity({ journey })] }] as const;
