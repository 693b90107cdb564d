/*
 * Shows badges in five colours, plain and strong, and then a small one and a borderless one. Bare
 * text and an explicit BadgeText both appear as content.
 */
import { Badge, BadgeText, HStack, VStack } from '@/design-system/second';
import { Sample } from '../Sample';

/**
 * A colour is passed as the scheme, shown as the text and used as the key, so it may appear once
 * only.
 */
const colors = ['cyan', 'red', 'green', 'gold', 'grey'] as const;

export function SecondBadges() {
  return (
    <>
      {[false, true].map((strong) => (
        <Sample key={`${strong}`} title={strong ? 'Strong' : 'Plain'}>
          <HStack space="sm" flexWrap="wrap">
            {colors.map((color) => (
              <Badge key={color} colorScheme={color} strong={strong}>
                {color}
              </Badge>
            ))}
          </HStack>
        </Sample>
      ))}
      <Sample title="Small, and without lower corners">
        <VStack space="md">
          <Badge size="small">Recommended</Badge>
          <Badge borderless strong colorScheme="green">
            <BadgeText>Recommended</BadgeText>
          </Badge>
        </VStack>
      </Sample>
    </>
  );
}
