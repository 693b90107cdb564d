import { ScrollView, View } from 'react-native';
import { SafePage } from '@/components/navigation-container';
import { column } from '@/design-system/column';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { LockedOutIllustration } from '@/design-system/illustrations';

export const AttemptsExceededTest = {
  screen: 'attempts-exceeded-screen',
  submit: 'attempts-exceeded-submit',
};

export function AttemptsExceeded({ onClose }: { onClose: () => void }) {
  const styles = useStyles();
  return (
    <SafePage testID={AttemptsExceededTest.screen} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.column}>
        <View style={styles.middle}>
          <LockedOutIllustration width={173} height={156} />
          <Typography variant="h3" role="heading" textAlign="center" style={styles.title}>
            Password attempts exceeded
          </Typography>
          <Typography textAlign="center">
            You've tried the wrong password too many times. Please try again later.
          </Typography>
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
