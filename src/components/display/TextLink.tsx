/*
 * Small underlined text with the look of a link; a caller's props override these defaults.
 */
import { Text, type TextProps } from '@/design-system/second';

export const TextLink = (props: TextProps) => (
  <Text size="sm" highlight underline textDecorationColor="$cyan400" {...props} />
);
