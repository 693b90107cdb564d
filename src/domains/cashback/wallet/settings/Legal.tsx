/*
 * Shows the card issuer's and the regulation notices. Both texts come from the build settings, so
 * they can differ between builds without a change here.
 */
import { buildSettings } from '@/core/buildSettings';
import { NavigationContainer } from '@/components/navigation-container';
import { Box, Text } from '@/design-system/second';

export const Legal = () => (
  <NavigationContainer title="Legal">
    <Box flexGrow={1} gap="$4" p="$4" bg="$purple75" _dark={{ bg: '$darkGrey200' }}>
      <Text>{buildSettings.cardIssuerNotice}</Text>
      <Text>{buildSettings.cardRegulationNotice}</Text>
    </Box>
  </NavigationContainer>
);
