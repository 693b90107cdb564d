import { useWindowDimensions, View } from 'react-native';
import { ScrollView } from 'react-native';
import { ActionSheet } from '@/components/action-sheet';
import { Button, makeStyles, Typography } from '@/design-system/first';

type Props = { isVisible: boolean; onClose: () => void };

export function ReadHistoryOutOfRangeSheet({ isVisible, onClose }: Props) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  return (
    <ActionSheet
      label="Out of range reading"
      visible={isVisible}
      onDismiss={onClose}
      maxHeight={height * 0.75}
    >
      <ScrollView style={styles.scrolling}>
        <View style={styles.content}>
          <Typography variant="h4" role="heading" textAlign="center">
            Out of range reading
          </Typography>
          <Typography>
            The number that was entered was too high or too low for what we&apos;d expect based on past
            readings and your typical energy usage. This normally suggests an error when the reading was
            submitted. In some cases, the reading may still be used after investigation.
          </Typography>
          <Button onPress={onClose}>Close</Button>
        </View>
      </ScrollView>
    </ActionSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  scrolling: { flexGrow: 0 },
  content: { gap: spacing(2), padding: spacing(3) },
}));
