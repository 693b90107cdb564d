/*
 * Draws one payment method as a radio button in the shape of a card, with an optional badge, a
 * title and its advantages. The border and the mark follow from comparing the card's value with
 * the group's.
 */
import type { ReactNode } from 'react';
import { RingMark, TickMark } from '@/components/display';
import { Badge, Box, Heading, HStack, Radio } from '@/design-system/second';

type Props = {
  title: string;
  /**
   * Must be unique within the group, or two cards would look selected together.
   */
  value: string;
  /** The value that is selected in the radio group. */
  currentValue: string;
  badgeTitle?: string;
  children: ReactNode;
  testID?: string;
};

/** A payment method with its advantages. A press anywhere on the card selects it. */
export function TopUpMethodCard({ title, value, currentValue, badgeTitle, children, testID }: Props) {
  // Worked out from the props and not from the radio group, so the parent must pass the group's
  // current value to every card.
  const isChosen = value === currentValue;
  return (
    <Radio
      value={value}
      testID={testID}
      flexDirection="column"
      alignItems="stretch"
      gap="$2"
      p="$4"
      borderWidth={2}
      borderRadius="$xl"
      borderColor={isChosen ? '$cyan600' : '$grey100'}
      _dark={{ borderColor: isChosen ? '$darkCyan700' : '$darkGrey300' }}
    >
      {badgeTitle && (
        <Badge borderless strong colorScheme="green">
          {badgeTitle}
        </Badge>
      )}
      <HStack alignItems="center" gap="$2">
        <Heading size="h5" flex={1}>
          {title}
        </Heading>
        {isChosen ? <TickMark /> : <RingMark />}
      </HStack>
      <Box>{children}</Box>
    </Radio>
  );
}
