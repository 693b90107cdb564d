/** A message from the supplier to one customer. */
export type ContentCard = {
  id: string;
  title?: string;
  cardDescription?: string;
  /** The address of a picture. */
  image?: string;
  /** Where a press on the card leads. */
  url?: string;
  /** Values that the supplier and the app have agreed on, such as the card's place. */
  extras: Partial<Record<string, string>>;
};

export type CardEvent = { card: string; event: 'impression' | 'click' | 'dismissal' };
