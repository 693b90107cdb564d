import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Shimmer } from '@/components/loading';
import { Pressable, TextLink } from '@/design-system/first';
import { Box, Text } from '@/design-system/second';

export const TEST = { LINK: 'image-referral-text' };

const Frame = ({ children }: { children: ReactNode }) => (
  <Box
    alignSelf="stretch"
    justifyContent="center"
    gap="$2"
    p="$4"
    // The failure is the highest. The rows below keep their place.
    minHeight={92}
    borderWidth={2}
    borderStyle="dashed"
    borderColor="$brandPink"
    borderRadius="$lg"
  >
    {children}
  </Box>
);

/** The customer's link, shown without "https://". A press copies the whole link. */
export function ReferralLink({ link, onPress }: { link: string; onPress: () => void }) {
  const shown = link.replace(/^https?:\/\//, '');
  return (
    <Pressable
      testID={TEST.LINK}
      aria-label={`Copy your link ${shown}`}
      onPress={onPress}
      style={styles.link}
    >
      <Frame>
        <Text highlight textAlign="center" color="$brandPrimaryPurple" _dark={{ color: '$brandWhite' }}>
          {shown}
        </Text>
      </Frame>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'stretch' },
  // Enlarges the area to press.
  retry: { alignSelf: 'center', padding: 10, marginVertical: -10 },
});

export const LinkLoader = () => (
  <Frame>
    <Shimmer>
      <Box alignSelf="center" w={200} h={24} borderRadius="$lg" bg="$grey100" />
    </Shimmer>
  </Frame>
);

export const LinkFailure = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <Frame>
    <Text textAlign="center">We can't get your link right now.</Text>
    <TextLink style={styles.retry} onPress={onTryAgain}>
      Try again
    </TextLink>
  </Frame>
);

/** The link needs a one-time code, and the customer has closed the screen that asks for it. */
export const LinkRefusal = ({ onRetry }: { onRetry: () => void }) => <LinkFailure onTryAgain={onRetry} />;
