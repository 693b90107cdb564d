import { render } from '@testing-library/react';
import { Badge, Box, Button, createStyleSheet, HStack, IconButton, Text, useStyles, useToken } from '.';

// Checked by the compiler, which also complains if an expected error is missing.

test('wrong names are type errors, and do no harm at run time', () => {
  const page = (
    <>
      {/* @ts-expect-error -- no such step */}
      <Box mb="$13" />
      {/* @ts-expect-error -- a colour of style sheets only */}
      <Box bg="$red800" />
      {/* @ts-expect-error -- a step of the other mode */}
      <Box bg="$pink950" />
      {/* @ts-expect-error -- a colour without a name */}
      <Box bg="#ff0000" />
      {/* @ts-expect-error -- a token of another scale */}
      <Text fontSize="$4">text</Text>
      {/* @ts-expect-error -- in dark mode too */}
      <Box _dark={{ bg: '$darkGrey1100' }} />
      {/* @ts-expect-error -- no such variant */}
      <Text size="lg">text</Text>
      {/* @ts-expect-error -- no such colour scheme */}
      <Button colorScheme="purple">text</Button>
      {/* @ts-expect-error -- no such property */}
      <HStack spacing="md" />
      {/* @ts-expect-error -- no such shadow */}
      <Box softShadow="5" />
      {/* @ts-expect-error -- variants that are switched take a boolean */}
      <Badge strong="true">text</Badge>
    </>
  );
  expect(() => render(page)).not.toThrow();
});

test('wrong names in style sheets and tokens are type errors', () => {
  // @ts-expect-error -- only the light theme has it
  createStyleSheet((theme) => ({ box: { color: theme.colors.pink200 } }));
  createStyleSheet((theme) => ({
    box: { color: theme.colorMode === 'dark' ? theme.colors.pink950 : theme.colors.pink200 },
  }));
  // @ts-expect-error -- no such style
  createStyleSheet({ box: { colour: 'red' } });
  // @ts-expect-error -- no such value
  createStyleSheet({ box: { flexDirection: 'rows' } });

  const sheet = createStyleSheet({ box: { variants: { type: { info: { margin: 1 } } } } });
  const Reader = () => {
    useStyles(sheet, { type: 'info' });
    // @ts-expect-error -- no such variant
    useStyles(sheet, { type: 'warning' });
    return null;
  };
  expect(() => render(<Reader />)).not.toThrow();

  // @ts-expect-error -- no such step
  expect(useToken('space', '41')).toBeUndefined();

  // @ts-expect-error -- an icon alone says nothing to a screen reader
  expect(<IconButton icon={() => null} />).toBeTruthy();
});
