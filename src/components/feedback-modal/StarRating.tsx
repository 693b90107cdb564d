/*
 * Shows five stars as a group of radio buttons, with the caption of the chosen rating below. The
 * rating belongs to the caller: a tap only reports the star, and the fill changes when the new
 * `rating` comes back.
 */
import { View } from 'react-native';
import { makeStyles, Pressable, Typography } from '@/design-system/first';
import { StarIcon } from '@/design-system/icons';
import { arrowKeys } from '@/design-system/keys';
import { useColorModeValue } from '@/design-system/mode';
import { colors, colorsDark } from '@/design-system/tokens';
import { StarNumber } from './feedback';

/**
 * In rising order, which sets the order on the screen and makes the filled stars one unbroken row
 * from the left.
 */
const STARS = [StarNumber.ONE, StarNumber.TWO, StarNumber.THREE, StarNumber.FOUR, StarNumber.FIVE];

type Props = {
  /**
   * Undefined until the first tap. The caption then reads "Rating" and no star is filled.
   */
  rating?: StarNumber;
  /**
   * Also read out with each star, so that a screen reader tells the meaning before the choice.
   */
  captions: Record<StarNumber, string>;
  onRate: (rating: StarNumber) => void;
};

export function StarRating({ rating, captions, onRate }: Props) {
  const styles = useStyles();
  // Filled and checked differ: a rating of 3 fills stars 1 to 3 but checks only the third, since a
  // radio group has a single choice.
  return (
    <>
      <View role="radiogroup" aria-label="Rating" {...arrowKeys} style={styles.stars}>
        {STARS.map((star) => (
          <Pressable
            key={star}
            testID={`star-rating-${star}`}
            role="radio"
            aria-label={`${star} of 5: ${captions[star]}`}
            aria-checked={star === rating}
            onPress={() => onRate(star)}
            style={styles.star}
          >
            <Star isFilled={rating !== undefined && star <= rating} />
          </Pressable>
        ))}
      </View>
      <Typography testID="star-rating-text">{rating ? captions[rating] : 'Rating'}</Typography>
    </>
  );
}

/**
 * An empty star gets an outline only, a filled one the same colour for line and area. The test IDs
 * let tests count both kinds.
 */
function Star({ isFilled }: { isFilled: boolean }) {
  const isDark = useColorModeValue() === 'dark';
  if (!isFilled) {
    const color = isDark ? colorsDark.grey600 : colors.grey500;
    return <StarIcon size={36} color={color} testID="isEmpty" />;
  }
  const line = isDark ? colorsDark.gold500 : colors.gold400;
  return <StarIcon size={36} color={line} fill={line} testID="IsFilled" />;
}

const useStyles = makeStyles(({ spacing }) => ({
  stars: { flexDirection: 'row', marginTop: spacing(3), marginBottom: spacing(1) },
  star: { padding: spacing(1) },
}));
