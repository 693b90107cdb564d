export type Article = {
  id: string;
  title: string;
  /** The section of the category that lists the article. */
  part: string;
  intent?: string;
  /** `picture:NAME` becomes the address of a drawing from `pictures.ts`. */
  html: string;
  /** The support tab's first screen lists it. */
  isSuggested?: boolean;
  hasNoFeedback?: boolean;
};

export type Category = { id: string; name: string; parts: string[]; articles: Article[] };
