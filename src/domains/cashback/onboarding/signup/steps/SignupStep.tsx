/*
 * Gives each step the same frame: a title with a step counter, a scrolling body and a fixed area
 * for the buttons. It keeps no state, and the step's number, content and handlers come from the
 * caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NavigationContainer, ScrollView } from '@/components/navigation-container';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

/**
 * The total shown in the counter. It has to match the highest current that a step passes, which is
 * 3 for the confirmation.
 */
const STEPS = 3;

type Props = {
  testID: string;
  current: number;
  onGoBack: () => void;
  /** Buttons that stay at the lower edge. */
  actions: ReactNode;
  children: ReactNode;
};

/** The frame of the sign-up's steps. */
export function SignupStep({ testID, current, onGoBack, actions, children }: Props) {
  const styles = useStyles();
  // The container's own scrolling is off because the ScrollView here takes its place, which leaves
  // the actions outside the scrolled content. With taps persisting as handled, a button in the
  // body reacts to the first tap even while the keyboard is open.
  return (
    <NavigationContainer
      title="Order your card"
      onGoBack={onGoBack}
      headerRight={<Pager current={current} total={STEPS} />}
      scrollable={false}
    >
      <ScrollView
        testID={testID}
        contentContainerStyle={styles.body}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {children}
      </ScrollView>
      <View style={styles.actions}>{actions}</View>
    </NavigationContainer>
  );
}

/**
 * Read out as one element, "Step 2 of 3", instead of the bare numbers and slash.
 */
function Pager({ current, total }: { current: number; total: number }) {
  const styles = useStyles();
  return (
    <View accessible role="img" style={styles.pager} aria-label={`Step ${current} of ${total}`}>
      <Typography>
        <Typography variant="bodyHighlight">{current}</Typography> / {total}
      </Typography>
    </View>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  body: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  actions: { gap: spacing(1), padding: spacing(2), paddingTop: spacing(1) },
  pager: {
    paddingHorizontal: spacing(1.5),
    paddingVertical: spacing(0.5),
    borderRadius: 16,
    backgroundColor: DynamicValue(colors.purple75, colorsDark.grey200),
  },
}));
