/** A message of the supplier's to one customer. */
export type ContentCard = {
  id: string;
  title?: string;
  cardDescription?: string;
  /** The address of a picture. */
  image?: string;
  /** Where a press on the card leads. */
  url?: string;
  /** What the sender and the app agree on, such as the place where the card belongs. */
  extras: Partial<Record<string, string>>;
};

export type CardEvent = { card: string; event: 'impression' | 'click' | 'dismissal' };
