/*
 * Draws a suggested action as a card with its texts on the left and a picture on the right. The
 * parent decides what a press does.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles, Pressable, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import type { SuggestedAction } from './suggestedActions';

type Props = { suggestedAction: SuggestedAction; onPress: () => void };

/**
 * The icon is renamed with a capital letter because JSX takes a lowercase tag for a built-in
 * element, not for a variable.
 */
export function PromoCard({ suggestedAction: { title, description, icon: Picture }, onPress }: Props) {
  const styles = useStyles();
  return (
    <Pressable role="link" style={styles.card} onPress={onPress}>
      <View style={styles.texts}>
        <Typography variant="h5">{title}</Typography>
        <Typography variant="small">{description}</Typography>
      </View>
      <Picture width={124} height={124} style={styles.picture} />
    </Pressable>
  );
}

/**
 * The negative margin moves the picture past the right edge, and the hidden overflow crops it
 * there.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 124,
    borderRadius: spacing(2),
    overflow: 'hidden',
    backgroundColor: DynamicValue(colors.purple50, colorsDark.grey200),
  },
  texts: { flex: 3, gap: spacing(0.5), padding: spacing(2), paddingRight: 0 },
  // The card's edge cuts the picture off.
  picture: { flex: 2, marginRight: -spacing(2) },
}));
