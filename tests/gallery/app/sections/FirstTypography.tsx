/*
 * Shows one sentence in each listed text variant, titled with the variant's name, and then a link
 * inside a sentence to show how it sits in the line.
 */
import { TextLink, Typography } from '@/design-system/first';
import { Sample } from '../Sample';

/**
 * The samples appear in this order. A variant that is missing here is not shown, since the list is
 * written by hand.
 */
const variants = [
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'body',
  'bodyHighlight',
  'small',
  'smallHighlight',
  'xSmall',
] as const;

export function FirstTypography() {
  return (
    <>
      {variants.map((variant) => (
        <Sample key={variant} title={variant}>
          <Typography variant={variant}>Your January bill of £84.20 is ready to read</Typography>
        </Sample>
      ))}
      <Sample title="a link inside a sentence">
        <Typography>
          Something wrong? <TextLink onPress={() => {}}>Tell us about it</TextLink> and we will put it right.
        </Typography>
      </Sample>
    </>
  );
}
