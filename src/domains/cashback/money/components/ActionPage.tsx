import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { makeStyles } from '@/design-system/first';

type Props = {
  testID?: string;
  children: ReactNode;
  /** The buttons, always where the thumb is. */ actions: ReactNode;
};

/** The body of a screen with one thing to do. It goes into a container that doesn't scroll. */
export function ActionPage({ testID, children, actions }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <ScrollView testID={testID} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.actions}>{actions}</View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  actions: { gap: spacing(1), padding: spacing(2), paddingTop: spacing(1) },
}));
