/*
 * Draws the prompt that asks a cardholder for their mobile number, with the reasons for it and two
 * buttons. It keeps no state and doesn't navigate: both presses go to the caller, which decides
 * what is remembered and which screen follows.
 */
import { View } from 'react-native';
import { MessageScreen } from '@/components/message-screen';
import { Button, DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { TickSmallIcon } from '@/design-system/icons';
import { CodeIllustration } from '@/design-system/illustrations';
import { colors, colorsDark } from '@/design-system/tokens';

export const Test = {
  screen: 'cashback-google-pay-onboarding-screen',
  close: 'cashback-google-pay-onboarding-close',
};

const SIZES = { 0: { width: 187, height: 187 }, 641: { width: 227, height: 227 } };

/**
 * Each text also serves as its row's React key, so no two may be the same.
 */
const REASONS = [
  'Directly receive verification codes when shopping online.',
  'Help us to confirm your identity and keep your account secure.',
];

type Props = {
  /** The cardholder's first name, if it's known. */
  name: string;
  /**
   * The prompt stays open after a press unless the caller moves away from it.
   */
  onAddMobileNumber: () => void;
  onDismiss: () => void;
};

/**
 * An empty name drops the salutation: 'Ada' gives "Ada, can we have your number?", and '' gives
 * "Can we have your number?".
 */
export function CardholderOnboarding({ name, onAddMobileNumber, onDismiss }: Props) {
  const styles = useStyles();
  return (
    <MessageScreen
      testID={Test.screen}
      picture={CodeIllustration}
      sizes={SIZES}
      title={`${name ? `${name}, can` : 'Can'} we have your number?`}
      text={
        <>
          <Typography textAlign="center">
            Add your phone number today for a better, smoother experience!
          </Typography>
          <View style={styles.box}>
            {REASONS.map((reason) => (
              <View key={reason} style={styles.reason}>
                <TickSmallIcon color={styles.tick.color} />
                <Typography style={styles.text}>{reason}</Typography>
              </View>
            ))}
          </View>
        </>
      }
    >
      <Button onPress={onAddMobileNumber}>Add mobile number</Button>
      <Button mode="text" size="small" testID={Test.close} onPress={onDismiss}>
        Maybe later
      </Button>
    </MessageScreen>
  );
}

/**
 * `tick` isn't applied as a style. Its colour is read from the result and passed to the icon as a
 * prop. `flex: 1` on `text` gives a reason the rest of its row, so a long one wraps beside the
 * tick.
 */
const useStyles = makeDynamicStyles((theme) => ({
  box: {
    alignSelf: 'stretch',
    gap: theme.spacing(2),
    marginTop: theme.spacing(2),
    padding: theme.spacing(2),
    borderWidth: 1,
    borderRadius: 12,
    borderColor: DynamicValue(colors.purple100, colorsDark.grey300),
  },
  reason: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1) },
  text: { flex: 1 },
  tick: { color: DynamicValue(colors.pink500, colorsDark.pink700) },
}));
