import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { hideBootSplash } from '@/core/platform/boot-splash';
import { ErrorIllustration } from '@/design-system/illustrations';
import { useAnnouncement } from '@/design-system/LiveText';
import { Button, createStyleSheet, Heading, Text, useStyles } from '@/design-system/second';
import { SafePage } from '../navigation-container/SafePage';

export const TEST = { SCREEN: 'error-screen', RETRY: 'error-screen-retry' };

type Props = {
  title?: string;
  description?: string;
  CTAButtonLabel?: string;
  onRetry?: () => void;
  testID?: string;
};

/** Says that something is broken, and offers the way out if there is one. */
export function ErrorScreen({
  title = 'Something went wrong',
  description = 'Please retry or restart the app.',
  CTAButtonLabel = 'Retry',
  onRetry,
  testID = TEST.SCREEN,
}: Props) {
  const { styles } = useStyles(styleSheet);
  useAnnouncement(`${title}. ${description}`);
  // What breaks while the app starts would stay hidden behind the picture of the start.
  useEffect(hideBootSplash, []);
  return (
    <SafePage style={styles.screen} testID={testID}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.middle}>
        <ErrorIllustration />
        <View role="alert">
          <Heading size="h3" mt="$8" textAlign="center">
            {title}
          </Heading>
          <Text mt="$2" textAlign="center">
            {description}
          </Text>
        </View>
      </ScrollView>
      {onRetry && (
        <Button testID={TEST.RETRY} onPress={onRetry}>
          {CTAButtonLabel}
        </Button>
      )}
    </SafePage>
  );
}

const styleSheet = createStyleSheet(({ colorMode, colors, space }) => ({
  screen: {
    flex: 1,
    padding: space[6],
    backgroundColor: colorMode === 'dark' ? colors.grey50 : colors.white,
  },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
}));
