/*
 * Draws a shop window and lays the retailers from a query over its glass, above a text with the
 * range of cashback rates. The window holds the ticker, a loading animation or a fixed list of
 * names, depending on what the query has returned.
 */
import { View } from 'react-native';
import { LoadingAnimation } from '@/components/loading';
import { makeStyles, Typography } from '@/design-system/first';
import { ShopWindowIllustration } from '@/design-system/illustrations';
import { CASHBACK_SAVINGS_PERCENTAGE_MAX, CASHBACK_SAVINGS_PERCENTAGE_MIN } from '../fees';
import { useGetCbcRetailersQuery } from '../signup.generated';
import { Blurb, Emphasis, pictureSize, Slide } from './Slide';
import { RetailerTicker } from './RetailerTicker';

/** Shows how much cashback the card earns at some retailers. */
export function RetailerOffers() {
  const { width, height } = pictureSize();
  // The window's insets are measured on the 325 wide picture. At a width of 260 the scale is 0.8,
  // so the top inset of 70 becomes 56.
  const styles = useStyles({ scale: width / 325 });
  const { data, loading } = useGetCbcRetailersQuery();
  const retailers = data?.retailers ?? [];
  // Retailers are checked before loading, so data that is already there stays visible during a
  // request. The fixed names cover a failed request as well as an empty list.
  const picture = (
    <View>
      <ShopWindowIllustration width={width} height={height} />
      <View style={styles.window}>
        {retailers.length > 0 ? (
          <RetailerTicker retailers={retailers} />
        ) : loading ? (
          <LoadingAnimation />
        ) : (
          <Typography textAlign="center" style={styles.names}>
            Sainsbury's, Argos, Boots, B&Q, Primark and more
          </Typography>
        )}
      </View>
    </View>
  );
  return (
    <Slide picture={picture}>
      <Blurb>
        Shop with our Cashback Card and{' '}
        <Emphasis>
          earn between {CASHBACK_SAVINGS_PERCENTAGE_MIN}% and {CASHBACK_SAVINGS_PERCENTAGE_MAX}% cashback
        </Emphasis>{' '}
        on every purchase made in-store or online.
      </Blurb>
    </Slide>
  );
}

const useStyles = makeStyles((_theme, { scale }: { scale: number }) => ({
  // The window in the shop's illustration.
  window: {
    position: 'absolute',
    top: 70 * scale,
    bottom: 34 * scale,
    left: 44 * scale,
    right: 44 * scale,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  names: { maxWidth: 200 },
}));
