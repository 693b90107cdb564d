/*
 * Shows buttons by size, with an icon, with a spinner, as icons alone, and then in a grid of
 * colours and states. The grid comes from States, which is drawn once for each variant on the
 * normal background and once more, inverted, on a dark box. With three variants, five colours and
 * three states, that makes 90 small buttons.
 */
import { CloseMediumIcon, DownloadMediumIcon } from '@/design-system/icons';
import { Box, Button, ButtonSpinner, ButtonText, HStack, IconButton, VStack } from '@/design-system/second';
import { Sample } from '../Sample';

const colors = ['cyan', 'red', 'green', 'grey', 'gold'] as const;
/**
 * States takes its variant type from this list, so a name added here is accepted there and gets
 * both a normal and an inverted sample.
 */
const variants = ['solid', 'outline', 'ghost'] as const;
/**
 * Makes a button look pressed without a finger on it, so that a still picture can show the state.
 * As a spread object it also escapes TypeScript's check for unknown attributes in JSX.
 */
const pressed = { testOnly_pressed: true };

/**
 * The two lists over variants use the same keys, which is fine because React compares keys within
 * one array.
 */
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
                Later
              </Button>
            </HStack>
          ))}
          <Button>Full width, as most screens have it</Button>
          <Button icon={DownloadMediumIcon} variant="outline">
            Download bill
          </Button>
          <Button disabled>
            <ButtonSpinner />
            <ButtonText>Saving...</ButtonText>
          </Button>
        </VStack>
      </Sample>
      <Sample title="With an icon alone">
        <HStack space="md" alignItems="center">
          {(['large', 'medium', 'small', 'x-small'] as const).map((size) => (
            <IconButton key={size} size={size} icon={CloseMediumIcon} accessibilityLabel="Close" />
          ))}
          <IconButton variant="outline" icon={CloseMediumIcon} accessibilityLabel="Close" />
          <IconButton variant="ghost" icon={CloseMediumIcon} accessibilityLabel="Close" />
        </HStack>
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
 * Draws a row for each colour with the plain, pressed and disabled button side by side; the equal
 * flex gives them the same width. The shared props come before `pressed` and `disabled`, so the
 * state of a column wins over anything passed in.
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
