/*
 * Shows the accordion, the bullets, the coloured heading with a text link, and an image with two
 * sizes. The first accordion is opened by code after mounting, through a ref it shares with this
 * component; the others wait for a press.
 */
import { useEffect, useRef } from 'react';
import { Accordion } from '@/components/accordion';
import { BulletPoint, BulletsList, BulletsListRaw, DotBulletPoint } from '@/components/bullets';
import { ColorfulHeading, ResponsiveImage, TextLink } from '@/components/display';
import { NotificationsIllustration } from '@/design-system/illustrations';
import { Box, Text } from '@/design-system/second';
import { Sample } from '../Sample';

const press = () => {};

export function ComponentsDisplay() {
  // Passed to the first accordion as `togglePressRef`. It starts out null, and this component only
  // reads it.
  const toggle = useRef<() => void>(null);
  // Runs once, after the first render. Effects of children run before those of their parent, so a
  // function that the accordion puts in the ref while mounting is already there. If the ref is
  // still null, `?.` skips the call.
  useEffect(() => toggle.current?.(), []);
  // The second accordion has a title long enough to wrap, and the disabled one has no body.
  // `BulletsList` takes strings, while `BulletsListRaw` takes elements; those stand in an array,
  // so each needs a key.
  return (
    <>
      <Sample title="Accordion">
        <Box gap="$4">
          <Accordion border title="When will my engineer come?" togglePressRef={toggle}>
            <Text px="$6" pb="$6">
              On the morning of your appointment we send you a text with a two-hour slot.
            </Text>
          </Accordion>
          <Accordion
            border
            title="What do I need to do before a rather long question like this one is answered?"
          >
            <Text px="$6" pb="$6">
              Nothing.
            </Text>
          </Accordion>
          <Accordion border title="Disabled" disabled />
        </Box>
      </Sample>
      <Sample title="Bullets">
        <BulletPoint text="At least 8 characters" />
        <BulletPoint text="One number" active={false} />
        <BulletsList
          elements={[
            'Submit readings in seconds',
            'One bill for everything, and one place to see what each service costs you',
          ]}
        />
        <BulletsListRaw
          elements={[
            <Text key="a">
              Any <Text bold>element</Text>
            </Text>,
          ]}
        />
        <DotBulletPoint text="Check that the router's lights are on, and that every cable sits firmly." />
        <DotBulletPoint text="Turn it off and on." />
      </Sample>
      <Sample title="ColorfulHeading, TextLink">
        <ColorfulHeading size="h3">Never miss a message</ColorfulHeading>
        <TextLink onPress={press}>Didn't receive it? Click here to resend</TextLink>
      </Sample>
      <Sample title="ResponsiveImage">
        <ResponsiveImage
          source={NotificationsIllustration}
          sizes={{ 0: { width: 120, height: 120 }, 641: { width: 200, height: 200 } }}
        />
      </Sample>
    </>
  );
}
