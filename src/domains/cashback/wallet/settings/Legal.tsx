import { settings } from '@/core/settings';
import { NavigationContainer } from '@/components/navigation-container';
import { Box, Text } from '@/design-system/second';

export const Legal = () => (
  <NavigationContainer title="Legal">
    <Box flexGrow={1} gap="$4" p="$4" bg="$purple75" _dark={{ bg: '$darkGrey200' }}>
      <Text>{settings.cardIssuerNotice}</Text>
      <Text>{settings.cardRegulationNotice}</Text>
    </Box>
  </NavigationContainer>
);
