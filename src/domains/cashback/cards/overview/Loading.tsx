/*
 * Draws grey shimmering blocks in the shape of the rows that they stand in for. `Loading` stacks
 * four cards with 1, 1, 2 and 3 rows, and `CardItem` builds each row from an icon, two lines of
 * text and a switch, all of them a `Block`. The lists have a fixed order, so their indexes serve
 * as keys.
 */
import { View, type ViewProps } from 'react-native';
import { Shimmer } from '@/components/loading';
import { Card, DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

/** The placeholder for the rows while the carousel moves to another card. */
export const Loading = () => (
  <View accessible role="status" aria-label="Loading">
    {[1, 1, 2, 3].map((numRows, place) => (
      <CardItem key={place} numRows={numRows} />
    ))}
  </View>
);

/**
 * The divider belongs to the lower row: with `numRows` 3, row 0 has none, and rows 1 and 2 have a
 * border and space above them.
 */
export function CardItem({ numRows = 1 }: { numRows?: number }) {
  const styles = useStyles();
  return (
    <Card style={styles.card}>
      {Array.from({ length: numRows }, (_, place) => (
        <View key={place} style={[styles.row, place > 0 && styles.divided]}>
          <Block width={24} height={24} />
          <View style={styles.text}>
            <Block width="100%" height={16} />
            <Block width="100%" height={16} />
          </View>
          <Block width={56} height={32} style={styles.middle} />
        </View>
      ))}
    </Card>
  );
}

type BlockProps = ViewProps & { width: number | '100%'; height: number };

/**
 * `style` and the other view props go to the outer view, while the size goes to the inner one.
 * That lets a caller align the block in its row, as `middle` does, without changing its size.
 */
export function Block({ width, height, ...others }: BlockProps) {
  const styles = useStyles();
  return (
    <View {...others}>
      <Shimmer>
        <View style={[styles.block, { width, height }]} />
      </Shimmer>
    </View>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  card: {
    marginBottom: theme.spacing(3),
    borderWidth: 1,
    borderColor: DynamicValue(colors.purple100, colorsDark.grey300),
    backgroundColor: 'transparent',
  },
  row: { flexDirection: 'row', gap: theme.spacing(2) },
  divided: {
    marginTop: theme.spacing(2),
    paddingTop: theme.spacing(2),
    borderTopWidth: 1,
    borderTopColor: DynamicValue(colors.purple100, colorsDark.grey300),
  },
  text: { flex: 1, gap: theme.spacing(1) },
  middle: { alignSelf: 'center' },
  block: { borderRadius: 4, backgroundColor: DynamicValue(colors.grey200, colorsDark.grey300) },
}));
