import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { captureMessage } from '@/core/crash';
import { maskValues, withoutValues } from '@/core/crash/privacy';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { NotFoundIllustration } from '@/design-system/illustrations';

export const TEST = { SCREEN: 'not-found-screen', HOME: 'not-found-screen-home' };

/** The screen for links that lead nowhere. */
export function NotFoundScreen() {
  const styles = useStyles();
  const { openTab } = useNavigation();
  const { path, params } = useRoute();
  useEffect(() => {
    const page = path ? withoutValues(path) : '';
    const extra = { path: page, params: params && maskValues(params) };
    // Runs after `setRouteName`, so that the report has this screen's name.
    queueMicrotask(() =>
      captureMessage('Screen not found', { extra, fingerprint: ['Screen not found', page] }),
    );
  }, [path, params]);
  return (
    <SafeAreaView style={styles.screen} testID={TEST.SCREEN}>
      <ScrollView contentContainerStyle={styles.middle}>
        <NotFoundIllustration width={283} height={161} />
        <Typography variant="h3" role="heading" gutterBottom textAlign="center" style={styles.title}>
          Sorry, something went wrong
        </Typography>
        <Typography textAlign="center">
          We couldn't open this page. Please make sure you're using the latest version of the app.
        </Typography>
      </ScrollView>
      <Button testID={TEST.HOME} onPress={() => openTab(TabRoutes.Home)}>
        Back to home
      </Button>
    </SafeAreaView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, padding: theme.spacing(3), backgroundColor: theme.colors.surface },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: theme.spacing(4) },
}));
