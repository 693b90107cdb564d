import { View } from 'react-native';
import { PageLoader } from '@/components/loading';
import { makeStyles } from '@/design-system/first';

/** The loader on a background of its own, since no screen is there yet to provide one. */
export function FeaturesLoader() {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <PageLoader title="Loading features..." />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.surface } }));
