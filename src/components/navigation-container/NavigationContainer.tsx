import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles } from '@/design-system/first';
import { Header } from './Header';

export type NavigationContainerProps = {
  title?: string;
  collapsed?: boolean;
  scrollable?: boolean;
  children?: ReactNode;
};

/** The frame of nearly every screen: a header above a body that scrolls. */
export function NavigationContainer({ title, scrollable = true, children }: NavigationContainerProps) {
  const styles = useStyles();
  return (
    <SafeAreaView style={styles.frame}>
      <Header title={title} />
      {scrollable ? (
        <ScrollView contentContainerStyle={styles.fill}>{children}</ScrollView>
      ) : (
        <View style={styles.fill}>{children}</View>
      )}
    </SafeAreaView>
  );
}

const useStyles = makeStyles((theme) => ({
  frame: { flex: 1, backgroundColor: theme.colors.surface },
  fill: { flexGrow: 1 },
}));
