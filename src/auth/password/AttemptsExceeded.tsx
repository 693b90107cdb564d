import { ScrollView, View } from 'react-native';
import { SafePage } from '@/components/navigation-container';
import { column } from '@/design-system/column';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { LockedOutIllustration } from '@/design-system/illustrations';
import { useAnnouncement } from '@/design-system/LiveText';

export const AttemptsExceededTest = {
  screen: 'attempts-exceeded-screen',
  submit: 'attempts-exceeded-submit',
};

const TITLE = 'Password attempts exceeded';
const TEXT = "You've tried the wrong password too many times. Please try again later.";

export function AttemptsExceeded({ onClose }: { onClose: () => void }) {
  const styles = useStyles();
  useAnnouncement(`${TITLE}. ${TEXT}`);
  return (
    <SafePage testID={AttemptsExceededTest.screen} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.column}>
        <View style={styles.middle} role="alert">
          <LockedOutIllustration width={173} height={156} />
          <Typography variant="h3" role="heading" textAlign="center" style={styles.title}>
            {TITLE}
          </Typography>
          <Typography textAlign="center">{TEXT}</Typography>
        </View>
        <Button testID={AttemptsExceededTest.submit} onPress={onClose}>
          OK
        </Button>
      </ScrollView>
    </SafePage>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.colors.surface },
  column: {
    flexGrow: 1,
    gap: theme.spacing(3),
    ...column,
    padding: theme.spacing(2),
  },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: theme.spacing(1) },
  title: { marginTop: theme.spacing(2) },
}));
