/*
 * Centres an illustration and two texts in a container that gets no options.
 */
import { View } from 'react-native';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Typography } from '@/design-system/first';
import { ComingSoonIllustration } from '@/design-system/illustrations';

/** Stands in for a screen that is still to be built. */
export function NotBuiltScreen() {
  const styles = useStyles();
  return (
    <NavigationContainer>
      <View style={styles.page}>
        <ComingSoonIllustration />
        <Typography variant="h3" textAlign="center" style={styles.title}>
          This page isn't ready yet
        </Typography>
        <Typography textAlign="center">We're still building it. Everything else works as usual.</Typography>
      </View>
    </NavigationContainer>
  );
}

/**
 * `flexGrow` lets the page take up spare height, without which `justifyContent` would have nothing
 * to centre in. The title's margin adds to the gap, which makes three spacing units below the
 * illustration.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(1), padding: spacing(3) },
  title: { marginTop: spacing(2) },
}));
