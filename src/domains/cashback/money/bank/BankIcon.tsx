/*
 * Draws a bank's logo in a circle and falls back to a generic drawing when `logoOf` finds none or
 * the image can't load. A failed load is stored in state, and the resulting render switches to the
 * drawing.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { BankIcon as Drawing } from '@/design-system/icons';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { logoOf } from './banks';

type Props = { bankName: string; size?: number };

/** A bank's logo, or a generic icon if the bank is unknown or its logo fails to load. */
export function BankIcon({ bankName, size = 48 }: Props) {
  const styles = useStyles();
  // Holds the address that failed, not a plain flag. If `bankName` changes to a bank with another
  // logo, the two differ and the new image gets its chance.
  const [missing, setMissing] = useState('');
  const logo = logoOf(bankName);
  const isShown = logo && logo.uri !== missing;
  const shape = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View
      testID={`${bankName || 'default'}LogoTest`}
      style={[styles.round, shape, isShown && (logo.isGrounded ? styles.grounded : styles.white)]}
    >
      {isShown ? (
        <Image
          source={{ uri: logo.uri }}
          aria-label={bankName}
          onError={() => setMissing(logo.uri)}
          style={shape}
        />
      ) : (
        <Drawing color={styles.line.color} size={size / 2} />
      )}
    </View>
  );
}

/**
 * `white` and `grounded` come after `round` in the style list and so replace its background.
 * `line` only supplies the drawing's colour.
 */
const useStyles = makeDynamicStyles(() => ({
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: DynamicValue(colors.purple75, colorsDark.grey200),
  },
  white: { backgroundColor: colorsCommon.brandWhite },
  grounded: { backgroundColor: 'transparent' },
  line: { color: DynamicValue(colors.purple800, colorsDark.purple700) },
}));
