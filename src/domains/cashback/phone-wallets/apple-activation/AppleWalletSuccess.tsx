/*
 * Fills PhoneWalletOutcome with the success message and two framed marks, one for contactless
 * payment and one for Apple Pay. It tracks nothing itself: the parent reports the opening through
 * ActivationView and the press through onFinish.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { ContactlessMediumIcon } from '@/design-system/icons';
import { ApplePayLogo, SuccessIllustration } from '@/design-system/illustrations';
import { colors, colorsDark } from '@/design-system/tokens';
import { PhoneWalletOutcome } from '../activation/PhoneWalletOutcome';

/**
 * Kept beside the view, since the IDs that the parent hands to ActivationView don't cover success.
 */
export const SuccessTest = { screen: 'success-screen', finish: 'success-finish' };

const SIZES = { 0: { width: 120, height: 120 }, 641: { width: 155, height: 155 } };

/** Shown when the card is in Apple Wallet. It explains the symbols for Apple Pay. */
export function AppleWalletSuccess({ onFinish }: { onFinish: () => void }) {
  const styles = useStyles();
  return (
    <PhoneWalletOutcome
      testIDs={SuccessTest}
      picture={SuccessIllustration}
      sizes={SIZES}
      title="You've added your card"
      text={
        <>
          <Typography textAlign="center">
            To pay with Apple Pay online, in-app or in-store, just look for these symbols:
          </Typography>
          <View style={styles.marks}>
            <View style={styles.mark}>
              <ContactlessMediumIcon width={28} height={28} color={styles.sign.color} title="Contactless" />
            </View>
            <View style={styles.mark}>
              <ApplePayLogo width={67} height={28} title="Apple Pay" />
            </View>
          </View>
        </>
      }
      label="Okay"
      onFinish={onFinish}
    />
  );
}

/**
 * The marks are 28 high but differ in width, 28 and 67. The common minimum of 104 by 56 gives both
 * frames the same size as long as the content fits. The sign entry only carries the theme's text
 * colour for the icon's color prop.
 */
const useStyles = makeDynamicStyles(({ colors: theme, spacing }) => ({
  marks: { flexDirection: 'row', justifyContent: 'center', gap: spacing(2), marginTop: spacing(2) },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 104,
    minHeight: 56,
    paddingHorizontal: spacing(1),
    borderWidth: 2,
    borderRadius: spacing(1),
    borderColor: DynamicValue(colors.grey500, colorsDark.grey500),
  },
  sign: { color: theme.text },
}));
