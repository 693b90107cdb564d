import { useWindowDimensions } from 'react-native';
import { makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsCommon } from '@/design-system/tokens';
import { printed } from '../face/CardArt';
import type { Kind } from './useDecryptValue';

export const TEST: Record<Kind, string> = {
  PAN: 'cashback-card-details-pan',
  CVV: 'cashback-card-details-cvv',
  PIN: 'cashback-card-details-pin',
};

/** A secret in large type. It has no accessibility label, since crash reports name pressed elements by their label. */
export function SecureValueText({ value, textType }: { value?: string; textType: Kind }) {
  // A card number is about eleven times as wide as its font size, and the card's margins take 64 points of the window.
  const size = Math.min(28, (useWindowDimensions().width - 64) / 11);
  const styles = useStyles({ size });
  if (!value) return null;
  return (
    <Typography testID={TEST[textType]} {...(textType !== 'PIN' && printed)} style={styles[textType]}>
      {value}
    </Typography>
  );
}

const useStyles = makeDynamicStyles((theme, { size }: { size: number }) => {
  const onCard = {
    fontSize: size,
    lineHeight: 32,
    fontFamily: 'WorkSans-SemiBold',
    fontWeight: '600',
    color: colorsCommon.brandWhite,
  } as const;
  return {
    PAN: {
      ...onCard,
      alignSelf: 'stretch',
      paddingVertical: 4,
      borderRadius: 8,
      textAlign: 'center',
      backgroundColor: colors.purple800,
    },
    CVV: onCard,
    PIN: {
      fontFamily: 'WorkSans-SemiBold',
      fontWeight: '600',
      fontSize: 22,
      lineHeight: 26,
      letterSpacing: 8,
      color: theme.typography.heading,
    },
  } as const;
});
