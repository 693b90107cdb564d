import { SpacedListContainer, type SpacedListContainerProps } from '@/components/list-kit';
import { useStyles } from '@/design-system/second';
import { bubbleSheet } from './bubbleStyles';

type Props = SpacedListContainerProps & {
  /** For rows that have a background of their own. */
  noDefaultBackground?: boolean;
};

/** Each row in a bubble of its own. */
export function SpacedBubbleContainer({ noDefaultBackground = false, rowStyle, ...others }: Props) {
  const { styles } = useStyles(bubbleSheet);
  return (
    <SpacedListContainer
      {...others}
      rowStyle={[styles.shape, !noDefaultBackground && styles.tint, rowStyle]}
    />
  );
}
