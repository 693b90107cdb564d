/*
 * Puts a "Try again" link inside the page loader, and leaves it to the caller's `onRetry` what a
 * new attempt does.
 */
import { View } from 'react-native';
import { makeStyles, TextLink } from '@/design-system/first';
import { PageLoader } from '../loading/PageLoader';

/** Shown while a query waits for the customer to enter a one-time code. */
export function AwaitingAuthorization({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.area}>
      <PageLoader title="Awaiting authorization...">
        <TextLink style={styles.link} onPress={onRetry}>
          Try again
        </TextLink>
      </PageLoader>
    </View>
  );
}

/**
 * The area grows with a flex parent, and `minHeight` keeps room for the loader where the parent
 * has no height of its own.
 */
const useStyles = makeStyles((theme) => ({
  area: { alignSelf: 'stretch', flexGrow: 1, minHeight: 200, backgroundColor: theme.colors.background },
  link: { padding: theme.spacing(1.5) },
}));
