/*
 * Shows headings from h1 to h6, then body text in its sizes and styles, and last a link nested in
 * a sentence. The styles are separate boolean props, so they can be combined, as the link does
 * with highlight and underline.
 */
import { Heading, Text, VStack } from '@/design-system/second';
import { Sample } from '../Sample';

/**
 * The explicit `{' '}` around the link matters: JSX drops white space at a line break, so without
 * it the sentence would read "with alinkin it".
 */
export function SecondText() {
  return (
    <>
      <Sample title="Heading">
        <VStack space="md">
          {(['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const).map((size) => (
            <Heading key={size} size={size}>
              {size} Your balance is £1,284.50
            </Heading>
          ))}
        </VStack>
      </Sample>
      <Sample title="Text">
        <VStack space="md">
          <Text>Size md, the default. We'll take payment on the last working day of the month.</Text>
          <Text size="sm">Size sm. We'll take payment on the last working day of the month.</Text>
          <Text size="xs">Size xs. We'll take payment on the last working day of the month.</Text>
          <Text bold>Bold</Text>
          <Text highlight>Highlight</Text>
          <Text italic>Italic</Text>
          <Text underline>Underlined</Text>
          <Text strikeThrough>Struck through</Text>
          <Text truncated>Truncated to one line, however long the text may be that stands in it</Text>
          <Text>
            A text with a{' '}
            <Text highlight color="$cyan600" _dark={{ color: '$darkCyan700' }} underline onPress={() => {}}>
              link
            </Text>{' '}
            in it
          </Text>
        </VStack>
      </Sample>
    </>
  );
}
