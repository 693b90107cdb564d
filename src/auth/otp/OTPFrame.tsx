/*
 * Lays out a step of the code flow: a close button on top, scrolling content in the middle and
 * fixed actions below. The parts share a column inside KeyboardSpace, and the caller supplies the
 * content, the buttons and what closing does.
 */
import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnimatedScrollView } from '@/components/display';
import { KeyboardSpace } from '@/components/navigation-container';
import { column } from '@/design-system/column';
import { CloseMediumIcon } from '@/design-system/icons';
import { Box, createStyleSheet, IconButton, useStyles } from '@/design-system/second';

type Props = {
  onClose: () => void;
  /**
   * Scrolls, unlike the actions.
   */
  children: ReactNode;
  /** Buttons that stay at the lower edge. */
  actions: ReactNode;
  /**
   * Marks the whole frame, while scrollTestID marks the scrolling part.
   */
  testID: string;
  scrollTestID?: string;
};

/** The frame of both steps: asking for a code and entering it. */
export function OTPFrame({ onClose, children, actions, testID, scrollTestID }: Props) {
  const { styles } = useStyles(sheet);
  return (
    <Box testID={testID} flex={1} bg="$purple75" _dark={{ bg: '$darkGrey100' }}>
      <SafeAreaView style={styles.fill}>
        <KeyboardSpace hasFixedEnd style={styles.column}>
          <IconButton
            variant="ghost"
            icon={CloseMediumIcon}
            accessibilityLabel="Close"
            onPress={onClose}
            alignSelf="flex-end"
            m="$1"
            mr="$3"
          />
          <AnimatedScrollView
            testID={scrollTestID}
            contentContainerStyle={styles.body}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </AnimatedScrollView>
          <Box p="$4" gap="$4">
            {actions}
          </Box>
        </KeyboardSpace>
      </SafeAreaView>
    </Box>
  );
}

/**
 * Defined after the component that uses it, which works because the component runs later, at
 * render. With flexGrow, short content still fills the height between the close button and the
 * actions.
 */
const sheet = createStyleSheet({
  fill: { flex: 1 },
  column,
  body: { flexGrow: 1, alignItems: 'center', gap: 12, padding: 16, paddingTop: 0 },
});
