import { View, type ViewStyle } from 'react-native';
import { Shimmer } from '@/components/loading';
import { makeStyles } from '@/design-system/first';

type Block = Pick<ViewStyle, 'width' | 'height'>;

/** Shimmering blocks in the place of texts and buttons that are loading, from top to bottom. */
export function Placeholders({ blocks, testID }: { blocks: readonly Block[]; testID?: string }) {
  const styles = useStyles();
  return (
    <View testID={testID}>
      <Shimmer>
        <View style={styles.blocks}>
          {blocks.map((block, place) => (
            <View key={place} style={[styles.block, block]} />
          ))}
        </View>
      </Shimmer>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  blocks: { gap: spacing(2) },
  block: { borderRadius: 8, backgroundColor: colors.surface },
}));
