/*
 * Gives headings a default colour for each colour mode, which a caller's props override.
 */
import { Heading, type HeadingProps } from '@/design-system/second';

export const ColorfulHeading = (props: HeadingProps) => (
  <Heading color="$brandPrimaryPurple" _dark={{ color: '$darkGrey1000' }} {...props} />
);
