import type { ComponentType } from 'react';
import type { IllustrationProps } from '@/design-system/illustrations/illustration';

/** Where an answer leads: a route of the tree, or an article of the help. */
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

/** What a page consists of, from top to bottom. */
export type Block =
  | { heading: string }
  /** The lead-in stands out. */
  | { text: string; leadIn?: string; isBold?: true }
  | { bullets: readonly string[] }
  | { notice: string }
  | Picture
  | { hint: string }
  | { options: readonly Option[]; as: 'buttons' | 'rows' | 'tiles' | 'lights' }
  /** "Did this solve your problem?" For who says no, the next page or the ways to reach somebody. */
  | { feedback: 'contact' | Target };

/** A page is a row of the table, not a screen of its own. */
export type Page = {
  blocks: readonly Block[];
  /** Pages that are leafed through under one title. With an introduction, the first of them isn't counted. */
  steps?: { title: string; hasIntroduction?: true; pages: readonly (readonly Block[])[] };
};
