import type { ComponentType } from 'react';
import type { IllustrationProps } from '@/design-system/illustrations/illustration';

/** The target of an answer: a troubleshooting page or a help article. */
export type Target =
  | { route: string; params?: { title: string; desc: string } }
  | { articleId: string; articleTitle: string };

export type Option = {
  label: string;
  to: Target;
  picture?: ComponentType<IllustrationProps>;
  testID?: string;
};

type Picture = { picture: ComponentType<IllustrationProps>; caption?: string; note?: string };

/** A part of a page. */
export type Block =
  | { heading: string }
  /** The lead-in is bold. */
  | { text: string; leadIn?: string; isBold?: true }
  | { bullets: readonly string[] }
  | { notice: string }
  | Picture
  | { hint: string }
  | { options: readonly Option[]; as: 'buttons' | 'rows' | 'tiles' | 'lights' }
  /** Asks "Did this solve your problem?". A "No" leads to the next page, or to the ways to contact the supplier. */
  | { feedback: 'contact' | Target };

/** A troubleshooting page. One screen shows all of them. */
export type Page = {
  blocks: readonly Block[];
  /** The pages of a guide, shown one at a time. An introduction is the first page, and has no number. */
  steps?: { title: string; hasIntroduction?: true; pages: readonly (readonly Block[])[] };
};
