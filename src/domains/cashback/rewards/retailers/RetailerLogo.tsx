import { Image, View, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles } from '@/design-system/first';
import { ShopIcon } from '@/design-system/icons';
import { colors, colorsCommon } from '@/design-system/tokens';

type Props = {
  /** The logo's address. Some partners have none. */
  logo?: string | null;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A partner's logo on a white background, or an icon if there is none. */
export function RetailerLogo({ logo, iconSize = 32, style, testID }: Props) {
  const styles = useStyles();
  return (
    <View testID={testID} style={[styles.box, style]}>
      {logo ? (
        <Image source={{ uri: logo }} resizeMode="contain" alt="" style={styles.picture} />
      ) : (
        <ShopIcon size={iconSize} color={colors.purple800} />
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colorsCommon.brandWhite,
    // Draws the border outside the box, since the picture fills it.
    boxShadow: `0 0 0 1px ${colors.grey100}`,
  },
  picture: { width: '100%', height: '100%' },
}));
