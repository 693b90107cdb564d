/** Data with the address of the schema that describes it. */
export type SelfDescribing = { schema: string; data: Record<string, unknown> };

export type TransactionItem = {
  sku: string;
  price: number;
  quantity: number;
  name?: string;
  category?: string;
  currency?: string;
};

export type Transaction = {
  orderId: string;
  total: number;
  currency: string;
  shipping: number;
  tax: number;
  items: readonly TransactionItem[];
  affiliation?: string;
  city?: string;
  country?: string;
  state?: string;
};

export type TrackerOptions = {
  /** The tracker's name in its requests. */
  namespace: string;
  endpoint: string;
  appId: string;
};

/**
 * Sends events to the analytics collector, and repeats failed requests. Events that aren't sent yet survive a restart
 * of the app.
 */
export type AnalyticsTracker = {
  trackScreenView(name: string, contexts: SelfDescribing[]): void;
  trackSelfDescribingEvent(event: SelfDescribing, contexts: SelfDescribing[]): void;
  trackTransaction(transaction: Transaction): void;
  /** Takes a message that a web page's tracker posts to the app. */
  trackWebViewMessage(message: string): void;
  /** Sets the customer of the next events. */
  setUserId(userId: string): void;
  /** Files the next events under nobody, and under a new id of the installation. */
  forgetUser(): void | Promise<void>;
};
