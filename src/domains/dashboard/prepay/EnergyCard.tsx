import { BubbleKit } from '@/components/bubble-kit';
import { ElectricityMediumIcon } from '@/design-system/icons';
import { Button, Text, VStack } from '@/design-system/second';

export const TEST = {
  CONTAINER: 'EnergyCardContainer',
  COPY: 'EnergyCardCopy',
  TOPUP_BUTTON: 'EnergyCardTopupButton',
};

type Props = { copy: string; onCardPress: () => void; onPrepayPress?: () => void };

export const EnergyCard = ({ copy, onCardPress, onPrepayPress }: Props) => (
  <BubbleKit.Row.Card
    testID={TEST.CONTAINER}
    title="Energy"
    icon={ElectricityMediumIcon}
    onPress={onCardPress}
    // A button around the one below would hide it from screen readers, to whom the tile leads just as well.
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
