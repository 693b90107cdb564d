import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useGoBack } from '@/components/hooks';
import { NoInternetIllustration } from '@/design-system/illustrations';
import { Button, createStyleSheet, Heading, Text, useStyles } from '@/design-system/second';

export const TEST = { SCREEN: 'no-internet-screen', PICTURE: 'dynamic-image', OK: 'no-internet-screen-ok' };

export function NoInternetConnectionScreen() {
  const { styles } = useStyles(styleSheet);
  const { handleGoBack } = useGoBack();
  return (
    <SafeAreaView style={styles.screen} testID={TEST.SCREEN}>
      <ScrollView contentContainerStyle={styles.middle}>
        <NoInternetIllustration width={235} height={155} testID={TEST.PICTURE} />
        <Heading size="h3" color="$purple800" _dark={{ color: '$darkGrey1000' }} mt="$8" textAlign="center">
          No internet connection
        </Heading>
        <Text mt="$2" textAlign="center">
          It looks like you're not connected to the internet. If you're using Wi-Fi, make sure you're
          connected, or switch to mobile data if available.
        </Text>
      </ScrollView>
      <Button testID={TEST.OK} onPress={handleGoBack}>
        OK
      </Button>
    </SafeAreaView>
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
