/*
 * Draws a list whose rows look like cards, under a level 2 heading if there is a title.
 */
import { SpacedListContainer, type SpacedListContainerProps } from '@/components/list-kit';
import { makeStyles, Typography } from '@/design-system/first';

/** Each row as a card. */
export function CardsBubbleContainer({ title, rowStyle, ...others }: SpacedListContainerProps) {
  const styles = useStyles();
  // The title is taken out of `others`, so the list can't draw it again. `rowStyle` follows the
  // card style and wins.
  return (
    <>
      {title ? (
        <Typography role="heading" aria-level={2} gutterBottom>
          {title}
        </Typography>
      ) : null}
      <SpacedListContainer {...others} rowStyle={[styles.card, rowStyle]} />
    </>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: { borderRadius: spacing(3), backgroundColor: card.background },
}));
