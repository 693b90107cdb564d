/*
 * Draws the energy card with a line of text and, for some customers, a button to top up the meter.
 * The caller supplies the text and both actions; the card keeps no state.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { ElectricityMediumIcon } from '@/design-system/icons';
import { Button, Text, VStack } from '@/design-system/second';

export const TEST = {
  CONTAINER: 'EnergyCardContainer',
  COPY: 'EnergyCardCopy',
  TOPUP_BUTTON: 'EnergyCardTopupButton',
};

/**
 * onPrepayPress also decides whether the button exists: without it, the card shows only its text.
 */
type Props = { copy: string; onCardPress: () => void; onPrepayPress?: () => void };

export const EnergyCard = ({ copy, onCardPress, onPrepayPress }: Props) => (
  <BubbleKit.Row.Card
    testID={TEST.CONTAINER}
    title="Energy"
    icon={ElectricityMediumIcon}
    onPress={onCardPress}
    // With a button role, the card would hide its inner button from screen readers. They can use the energy tile.
    role="none"
    accessible={false}
    tabIndex={-1}
  >
    <VStack gap="$4">
      <Text size="sm" testID={TEST.COPY}>
        {copy}
      </Text>
      {onPrepayPress && (
        <Button
          testID={TEST.TOPUP_BUTTON}
          variant="outline"
          size="small"
          alignSelf="flex-start"
          onPress={onPrepayPress}
        >
          Top up meter
        </Button>
      )}
    </VStack>
  </BubbleKit.Row.Card>
);
