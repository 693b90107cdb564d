/*
 * Lays out a card's picture beside its holder's name and last digits, with room between the two
 * texts for whatever a screen adds. It only displays what it receives.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles, Typography } from '@/design-system/first';
import { CardArt } from '../cards';
import { holderName } from './cardData';
import type { PhoneWalletCard } from './types';

type Props = {
  /**
   * Only these two fields are needed, so callers can pass a partial card.
   */
  card: Pick<PhoneWalletCard, 'holderDetails' | 'last4Digits'>;
  /** Stands below the name. */
  children?: ReactNode;
};

/** A card with its picture, holder and last digits, for all screens about the phone's wallet. */
export function CardTile({ card, children }: Props) {
  // The digits have a label of their own, so that screen readers say "Card ending in" and not the
  // asterisks.
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <View style={styles.picture}>
        <CardArt />
      </View>
      <View style={styles.text}>
        <Typography variant="bodyHighlight" numberOfLines={1}>
          {holderName(card)}
        </Typography>
        {children}
        <Typography variant="small" aria-label={`Card ending in ${card.last4Digits}`}>
          **** {card.last4Digits}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The picture clips its content, or the art would cover the rounded corners. The text takes the
 * remaining width, and a longer name is cut to one line.
 */
const useStyles = makeStyles(({ spacing }) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  picture: { overflow: 'hidden', width: 80, height: 50, borderRadius: 5 },
  text: { flex: 1, gap: spacing(0.5) },
}));
