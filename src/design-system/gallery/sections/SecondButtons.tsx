/*
 * Shows the buttons of the second kit in their sizes, variants, colours and states, for comparison
 * by eye. The first sample covers sizes, full width and a busy button. The others pass each
 * variant to `States` twice, first on the plain background and then inverted on a dark box, which
 * makes six grids of five colours by three states.
 */
import { Box, Button, ButtonSpinner, ButtonText, HStack, VStack } from '@/design-system/second';
import { Sample } from '../Sample';

const colors = ['cyan', 'red', 'green', 'grey', 'gold'] as const;
const variants = ['solid', 'outline', 'ghost'] as const;
/**
 * Shows the pressed look without a touch. It is spread only on the middle button of a row.
 */
const pressed = { testOnly_pressed: true };

export function SecondButtons() {
  return (
    <>
      <Sample title="Sizes">
        <VStack space="md">
          {(['large', 'medium', 'small'] as const).map((size) => (
            <HStack key={size} space="md" alignItems="center" flexWrap="wrap">
              <Button size={size}>Pay now</Button>
              <Button size={size} variant="outline">
                Pay now
              </Button>
              <Button size={size} variant="ghost">
                Not now
              </Button>
            </HStack>
          ))}
          <Button>Full width, as most screens have it</Button>
          <Button disabled>
            <ButtonSpinner />
            <ButtonText>Saving...</ButtonText>
          </Button>
        </VStack>
      </Sample>
      {variants.map((variant) => (
        <Sample key={variant} title={`${variant}: plain, pressed, disabled`}>
          <States variant={variant} />
        </Sample>
      ))}
      {variants.map((variant) => (
        <Sample key={variant} title={`${variant}, inverted: plain, pressed, disabled`}>
          <Box bg="$grey1000" p="$4" rounded="$xl">
            <States variant={variant} inverted />
          </Box>
        </Sample>
      ))}
    </>
  );
}

/**
 * Draws one row per colour: plain, pressed, disabled. The equal `flex` gives the three buttons the
 * same width, so the columns line up whatever the colour's name.
 */
function States(props: { variant: (typeof variants)[number]; inverted?: boolean }) {
  return (
    <VStack space="sm">
      {colors.map((color) => (
        <HStack key={color} space="sm">
          <Button size="small" flex={1} colorScheme={color} {...props}>
            {color}
          </Button>
          <Button size="small" flex={1} colorScheme={color} {...props} {...pressed}>
            {color}
          </Button>
          <Button size="small" flex={1} colorScheme={color} {...props} disabled>
            {color}
          </Button>
        </HStack>
      ))}
    </VStack>
  );
}
