/*
 * Shows a fixed picture and heading inside the navigation container. The wrapper is called twice:
 * first with the title, then with the content, and the result is the screen's component. It reads
 * no route parameters, so any feature can lead here.
 */
import { ColorfulHeading, ResponsiveImage } from '@/components/display';
import { withNavigationContainer } from '@/components/navigation-container';
import { ComingSoonIllustration } from '@/design-system/illustrations';
import { Box } from '@/design-system/second';

const SIZES = { 0: { width: 162, height: 100 }, 641: { width: 243, height: 150 } };

/** A placeholder for features that aren't available yet. */
export const ComingSoon = withNavigationContainer({ title: 'Coming soon' })(() => (
  <Box
    flexGrow={1}
    alignItems="center"
    gap="$4"
    px="$4"
    py="$8"
    bg="$purple75"
    _dark={{ bg: '$darkGrey200' }}
  >
    <ResponsiveImage source={ComingSoonIllustration} sizes={SIZES} />
    <ColorfulHeading size="h1">Coming soon...</ColorfulHeading>
  </Box>
));
