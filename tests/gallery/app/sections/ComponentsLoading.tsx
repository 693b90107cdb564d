/*
 * Shows the loading components: the animation alone, the page loader and two overlays over a
 * sample page, and a shimmer over shapes that imitate content.
 */
import { View, type ViewStyle } from 'react-native';
import { Typography } from '@/design-system/first';
import {
  LoadingAnimation,
  LoadingOverlayBranded,
  LoadingOverlaySpinner,
  PageLoader,
  Shimmer,
} from '@/components/loading';
import { Sample } from '../Sample';

/**
 * Half the height as radius gives round ends, and a full circle when the sides are equal: 48 by 48
 * gets a radius of 24. `style` is spread last so that it can override this, as the 96 high box
 * does, with 16 in place of 48.
 */
const box = (width: number | `${number}%`, height: number, style?: ViewStyle): ViewStyle => ({
  width,
  height,
  borderRadius: height / 2,
  backgroundColor: 'black',
  ...style,
});

/**
 * Something for the loaders to lie over.
 */
const Page = () => (
  <View style={{ height: 200, gap: 8 }}>
    <Typography variant="h3">Your cards</Typography>
    <Typography>Everything below the layer can still be seen, but not pressed.</Typography>
  </View>
);

export function ComponentsLoading() {
  // Each loader shares a `View` with a page of its own and comes after it, so that it is painted
  // on top. In the shimmer, the column with `flex: 1` takes the width left beside the circle, and
  // the 70% and 40% are shares of that column.
  return (
    <>
      <Sample title="Animation">
        <LoadingAnimation />
      </Sample>
      <Sample title="Page loader">
        <View>
          <Page />
          <PageLoader title="Loading your bills" />
        </View>
      </Sample>
      <Sample title="Overlays">
        <View>
          <Page />
          <LoadingOverlayBranded />
        </View>
        <View>
          <Page />
          <LoadingOverlaySpinner />
        </View>
      </Sample>
      <Sample title="Shimmer">
        <Shimmer>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 16 }}>
            <View style={box(48, 48)} />
            <View style={{ flex: 1, gap: 8 }}>
              <View style={box('70%', 16)} />
              <View style={box('40%', 16)} />
            </View>
          </View>
          <View style={box('100%', 96, { borderRadius: 16 })} />
        </Shimmer>
      </Sample>
    </>
  );
}
