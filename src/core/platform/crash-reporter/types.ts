import type { Event, ReactNativeOptions } from '@sentry/react-native';

/** A report or trace before it is sent. */
export type CrashEvent = Event;

/** Details of a report, besides the error. */
export type ReportDetails = {
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
  contexts?: Record<string, Record<string, unknown>>;
  fingerprint?: string[];
};

export type Breadcrumb = {
  type?: string;
  category?: string;
  level?: 'debug' | 'info' | 'warning' | 'error';
  message: string;
};

export type StartOptions = Pick<
  ReactNativeOptions,
  | 'dsn'
  | 'release'
  | 'dist'
  | 'environment'
  | 'appHangTimeoutInterval'
  | 'tracesSampleRate'
  | 'beforeSend'
  | 'beforeSendTransaction'
  | 'beforeBreadcrumb'
>;
