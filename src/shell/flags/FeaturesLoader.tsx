import { View } from 'react-native';
import { PageLoader } from '@/components/loading';
import { makeStyles } from '@/design-system/first';

/** Nothing else is there yet that could give the screen its colour. */
export function FeaturesLoader() {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <PageLoader title="Loading features..." />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.surface } }));
