/*
 * Draws the face of a card with its number and security code masked or revealed. The decrypted
 * values arrive as ready nodes, and each place shows its node if there is one and the mask
 * otherwise. Either node also dims the artwork behind the text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadeIn } from '@/components/display';
import { DynamicValue, makeDynamicStyles, ThemeProvider, Typography } from '@/design-system/first';
import { colors } from '@/design-system/tokens';
import { CardArt, printed } from '../face/CardArt';

type Props = {
  /**
   * Appears in the masked number and in its accessibility label, and isn't used once `number` is
   * given.
   */
  last4Digits: string;
  /** MM/YY */
  expiryDate: string;
  /** The decrypted number and code. They replace the masked ones. */
  number?: ReactNode;
  securityCode?: ReactNode;
};

/** Milliseconds in which a secret fades in. */
const FADE = 500;

/** The face of a card that can show its number or security code. */
export function SecretCard({ last4Digits, expiryDate, number, securityCode }: Props) {
  const styles = useStyles();
  // One secret is enough. With only `securityCode` given, `??` moves on from the missing number
  // and the artwork dims, while the number stays masked.
  const isRevealed = Boolean(number ?? securityCode);
  return (
    <View style={styles.card}>
      <View style={[StyleSheet.absoluteFill, isRevealed && styles.faint]}>
        <CardArt />
      </View>
      {/* The card is dark in both colour modes. */}
      <ThemeProvider variant="dark">
        <View style={styles.top} />
        <View style={styles.middle}>
          {number ? (
            <FadeIn duration={FADE}>{number}</FadeIn>
          ) : (
            <Typography
              {...printed}
              role="img"
              aria-label={`Card ending in ${last4Digits}`}
              style={styles.number}
            >
              •••• •••• •••• {last4Digits}
            </Typography>
          )}
        </View>
        <View style={styles.bottom}>
          <Labelled label="Expiry">
            <Typography {...printed}>{expiryDate}</Typography>
          </Labelled>
          <Labelled label="CVV">
            {securityCode ? (
              <FadeIn duration={FADE}>{securityCode}</FadeIn>
            ) : (
              <Typography {...printed} role="img" aria-label="Hidden">
                •••
              </Typography>
            )}
          </Labelled>
        </View>
      </ThemeProvider>
    </View>
  );
}

/**
 * The content sits in a line of fixed height, so the row doesn't move when a mask gives way to a
 * secret.
 */
function Labelled({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View>
      <Typography {...printed} variant="small">
        {label}
      </Typography>
      <View style={styles.line}>{children}</View>
    </View>
  );
}

/**
 * The height follows from the width: a card 320 wide is 200 high. The three rows share it by their
 * flex weights, so the number stays near the middle at any size. `overflow` clips the artwork,
 * which fills the whole card, to the rounded corners.
 */
const useStyles = makeDynamicStyles((theme) => ({
  card: {
    overflow: 'hidden',
    aspectRatio: 1.6,
    borderRadius: 12,
    paddingHorizontal: theme.spacing(2),
    backgroundColor: DynamicValue(colors.purple800, colors.purple900),
  },
  faint: { opacity: 0.5 },
  top: { flex: 3 },
  middle: { flex: 4, justifyContent: 'center' },
  bottom: { flex: 3, flexDirection: 'row', gap: theme.spacing(4), paddingBottom: theme.spacing(1) },
  number: {
    fontFamily: 'WorkSans-SemiBold',
    fontWeight: '600',
    fontSize: 22,
    lineHeight: 32,
    textAlign: 'center',
  },
  line: { justifyContent: 'center', height: 32 },
}));
