/*
 * Defines the kinds of automatic top-up, their limits in pence and the texts that the screens show
 * for each.
 */
import { CbcScheduledTopupType } from '@/core/graphql/schema.generated';
import { WEEK } from '../../shared/constants';

/** Limits in pence. */
export const AUTO_TOPUP_MIN_AMOUNT = 2000;
/**
 * £999,999,999.99. The form uses it as the upper limit of the threshold too.
 */
export const AUTO_TOPUP_MAX_AMOUNT = 99_999_999_999;
/**
 * £2, the lowest balance that can trigger a top-up. It doesn't limit the amount.
 */
export const BELOW_BALANCE_MIN_AMOUNT = 200;

export const LOW_BALANCE = 'LOW_BALANCE';
export type Kind = CbcScheduledTopupType | typeof LOW_BALANCE;

type Texts = {
  title: string;
  /** Names the kind on the success screen. */
  label: string;
  testId: string;
  /** Introduces the day or the balance. */
  trigger: string;
  /**
   * Left out for LOW_BALANCE, which has no day. Values count from 1, as `getDayOfWeek` expects.
   */
  days?: { label: string; value: number }[];
};

/**
 * The `Record` type makes the compiler demand an entry for a newly added kind.
 */
export const kinds: Record<Kind, Texts> = {
  [LOW_BALANCE]: {
    title: 'Low balance top up',
    label: 'Below Balance',
    testId: 'auto-top-up-low-balance',
    trigger: 'When balance falls below',
  },
  [CbcScheduledTopupType.Weekly]: {
    title: 'Weekly auto top up',
    label: 'Weekly',
    testId: 'auto-top-up-weekly',
    trigger: 'Every week on',
    days: WEEK.map((label, place) => ({ label, value: place + 1 })),
  },
  [CbcScheduledTopupType.Monthly]: {
    title: 'Monthly auto top up',
    label: 'Monthly',
    testId: 'auto-top-up-monthly',
    trigger: 'Every month on day',
    // The days that every month has.
    days: Array.from({ length: 28 }, (_, place) => ({ label: `${place + 1}`, value: place + 1 })),
  },
};

/**
 * Keys and values are spelled alike, so `keyof typeof ErrorType` describes the values as well.
 */
export const ErrorType = {
  CARD_VALIDATION_FAILURE: 'CARD_VALIDATION_FAILURE',
  UNKNOWN: 'UNKNOWN',
} as const;
