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
  /** The tracker's name in what it sends. */
  namespace: string;
  endpoint: string;
  appId: string;
};

/** Sends to the analytics collector, again if need be, and outlives a restart of the app with what isn't sent yet. */
export type AnalyticsTracker = {
  trackScreenView(name: string, contexts: SelfDescribing[]): void;
  trackSelfDescribingEvent(event: SelfDescribing, contexts: SelfDescribing[]): void;
  trackTransaction(transaction: Transaction): void;
  /** Takes what the tracker of a web page posts to the app. */
  trackWebViewMessage(message: string): void;
  /** Whose the later events are. An empty text is nobody. */
  setUserId(userId: string): void;
};
