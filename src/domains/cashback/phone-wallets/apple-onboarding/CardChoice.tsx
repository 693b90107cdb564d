/*
 * Lists cards in a bordered box and lets the customer pick one. The selection lives in the parent:
 * a press reports the card's key through the callback, and the row is checked once that key comes
 * back as the selected one.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles, RadioButton } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { CardTile } from '../CardTile';
import type { PhoneWalletCard } from '../types';
import type { ReactNode } from 'react';

type Choice = { key: string; card: PhoneWalletCard; badge?: ReactNode };

type Props = {
  choices: readonly Choice[];
  selected: string;
  onSelect: (key: string) => void;
  testID: string;
};

/** A choice between cards. A single card is shown without a radio button. */
export function CardChoice({ choices, selected, onSelect, testID }: Props) {
  const styles = useStyles();
  // With one card there is nothing to choose, so the radio group role is dropped too and the
  // callback is never called.
  const isSingle = choices.length === 1;
  return (
    <View style={styles.box} role={isSingle ? undefined : 'radiogroup'}>
      {choices.map(({ key, card, badge }, place) => {
        const tile = <CardTile card={card}>{badge}</CardTile>;
        // The key ends the test ID, as in apple-verification-payment-pass-P-1. Rows after the
        // first get a top border, so lines appear only between cards.
        return (
          <View key={key} testID={`${testID}-${key}`} style={[styles.row, place > 0 && styles.divided]}>
            {isSingle ? (
              tile
            ) : (
              <RadioButton reverse checked={key === selected} label={tile} onPress={() => onSelect(key)} />
            )}
          </View>
        );
      })}
    </View>
  );
}

const line = DynamicValue(colors.grey300, colorsDark.grey400);

const useStyles = makeDynamicStyles(({ spacing }) => ({
  box: { paddingHorizontal: spacing(2), borderWidth: 1, borderRadius: spacing(2), borderColor: line },
  row: { paddingVertical: spacing(1.5) },
  divided: { borderTopWidth: 1, borderColor: line },
}));
