/*
 * Renders a pressable card that advertises the prize draw and leaves it to the parent what a press
 * does. The draw's name comes from the build settings, in the title as well as in the text.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { buildSettings } from '@/core/buildSettings';
import { Card, makeStyles, palette, Typography } from '@/design-system/first';
import { ChevronRightMediumIcon } from '@/design-system/icons';
import { MagicArt, MagicStars } from '../../rewards';

export const TEST = { LINK: 'magic-link' };

/** Introduces the daily prize draw. */
export function MagicLink({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  // The stars need room beside the title, and larger text leaves less of it. A width of 390 at
  // font scale 1 gives 390 and shows them; at scale 1.3 it gives 300, below 360, and they are left
  // out.
  const { width, fontScale } = useWindowDimensions();
  return (
    <Card testID={TEST.LINK} onPress={onPress} style={styles.card}>
      <View style={styles.art}>
        <MagicArt />
      </View>
      <View style={styles.text}>
        <View style={styles.title}>
          <Typography variant="h5">Introducing {buildSettings.prizeDrawName}</Typography>
          {width / fontScale >= 360 && <MagicStars />}
        </View>
        <Typography variant="small">
          Shop at our Retail Partners with your Cashback Card and you'll automatically be entered into our
          daily {buildSettings.prizeDrawName} draw.
        </Typography>
      </View>
      <ChevronRightMediumIcon color={palette.cyan} />
    </Card>
  );
}

/**
 * The art fills the card behind the text, because it is rendered first, and the card's hidden
 * overflow cuts it off at the edges.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.spacing(1),
    overflow: 'hidden',
  },
  art: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  text: { flex: 1, gap: theme.spacing(0.5) },
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1) },
}));
