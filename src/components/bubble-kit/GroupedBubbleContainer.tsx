/*
 * Gives a grouped list the corners and tint that the bubble containers share.
 */
import { GroupedListContainer, type GroupedListContainerProps } from '@/components/list-kit';
import { useStyles } from '@/design-system/second';
import { bubbleSheet } from './bubbleStyles';

/** Rows in one rounded, tinted block. */
export function GroupedBubbleContainer({ style, ...others }: GroupedListContainerProps) {
  const { styles } = useStyles(bubbleSheet);
  // The caller's style comes last: a background there replaces the tint, but the corners stay.
  return <GroupedListContainer {...others} style={[styles.shape, styles.tint, style]} />;
}
