export type Article = {
  id: string;
  title: string;
  /** The part of the category in which it stands. */
  part: string;
  intent?: string;
  /** May say `picture:NAME`, which becomes the address of one of our drawings. */
  html: string;
  /** One of those that the help's first page offers. */
  isSuggested?: boolean;
  hasNoFeedback?: boolean;
};

export type Category = { id: string; name: string; parts: string[]; articles: Article[] };
