import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { KeyboardSpace } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';

type Props = {
  testID?: string;
  children: ReactNode;
  /** Buttons that stay at the lower edge. */
  actions: ReactNode;
};

/** A scrolling page with its buttons below. The `NavigationContainer` around it must not scroll. */
export function ActionPage({ testID, children, actions }: Props) {
  const styles = useStyles();
  return (
    <KeyboardSpace hasFixedEnd>
      <ScrollView testID={testID} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.actions}>{actions}</View>
    </KeyboardSpace>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  actions: { gap: spacing(1), padding: spacing(2), paddingTop: spacing(1) },
}));
