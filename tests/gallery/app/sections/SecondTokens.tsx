/*
 * Draws the tokens of the theme for the current colour mode: purple shades, spaces, corner radii
 * and shadows. The first three are read from the theme object, so they follow its contents, while
 * the shadow levels are written out by hand. Token values go straight into widths, radii and
 * background colours, so what is seen is the value itself.
 */
import { Box, HStack, lightTheme, darkTheme, Text, useColorMode, VStack } from '@/design-system/second';
import { Sample } from '../Sample';

/**
 * A space is drawn as a bar as wide as its value, so only numbers above 0 and below 320 are kept:
 * 16 gives a bar, while 0, a negative space, 320 or a text value is left out. Sorting by value is
 * needed because objects list whole-number keys first, which would put a name like `0.5` after
 * `1`. toSorted returns a new array.
 */
export function SecondTokens() {
  // Both themes are read by the same names, so the samples below need no test of the mode, apart
  // from the boxes with a `_dark` colour.
  const { colors, space, radii } = useColorMode() === 'dark' ? darkTheme : lightTheme;
  // The prefix selects the shades here and is cut off again for the label, so `purple500` is shown
  // as `500`.
  const purples = Object.entries(colors).filter(([name]) => name.startsWith('purple'));
  return (
    <>
      <Sample title="Purple of style sheets; the other colours are those of the whole app">
        <HStack flexWrap="wrap" gap="$1">
          {purples.map(([name, value]) => (
            <Box key={name} w={48}>
              <Box h="$8" rounded="$lg" style={{ backgroundColor: value }} />
              <Text size="xs">{name.slice('purple'.length)}</Text>
            </Box>
          ))}
        </HStack>
      </Sample>
      <Sample title="Space">
        <VStack space="xs">
          {Object.entries(space)
            .filter(([, value]) => typeof value === 'number' && value > 0 && value < 320)
            .toSorted(([, one], [, other]) => Number(one) - Number(other))
            .map(([name, value]) => (
              <HStack key={name} space="sm" alignItems="center">
                <Text size="xs" w={32}>
                  {name}
                </Text>
                <Box h="$2" bg="$cyan400" w={Number(value)} />
              </HStack>
            ))}
        </VStack>
      </Sample>
      <Sample title="Corners">
        <HStack flexWrap="wrap" space="md">
          {Object.entries(radii).map(([name, value]) => (
            <VStack key={name} alignItems="center" space="xs">
              <Box w={56} h={56} bg="$cyan200" _dark={{ bg: '$darkCyan200' }} borderRadius={value} />
              <Text size="xs">{name}</Text>
            </VStack>
          ))}
        </HStack>
      </Sample>
      <Sample title="Shadows: hard 1 to 5, soft 1 to 4">
        <HStack flexWrap="wrap" gap="$8" p="$4">
          {(['1', '2', '3', '4', '5'] as const).map((level) => (
            <Box
              key={level}
              w="$12"
              h="$12"
              rounded="$lg"
              bg="$white"
              _dark={{ bg: '$darkGrey200' }}
              hardShadow={level}
            />
          ))}
          {(['1', '2', '3', '4'] as const).map((level) => (
            <Box
              key={level}
              w="$12"
              h="$12"
              rounded="$lg"
              bg="$white"
              _dark={{ bg: '$darkGrey200' }}
              softShadow={level}
            />
          ))}
        </HStack>
      </Sample>
    </>
  );
}
