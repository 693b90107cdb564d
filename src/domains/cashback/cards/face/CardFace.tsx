/*
 * Draws a payment card as layers: the picture first, then the number and name, then dark overlays
 * for a blocked or inactive card, and the VIRTUAL label last. The order of the children decides
 * what covers what, since the picture, overlays and label are laid over the face. It holds no
 * state; what shows follows from the card and from whether onActivate is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Button, DynamicValue, makeDynamicStyles, palette, Typography } from '@/design-system/first';
import { PadlockIcon } from '@/design-system/icons';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { CASHBACK_CARD_STATUS, CASHBACK_CARD_TYPE } from '../../shared/constants';
import type { CashbackCardType } from '../types';
import { CardArt, printed } from './CardArt';

/**
 * A prefix, to which the button adds the card's id: card 12 gets cashback-cards-activate-card_12.
 */
export const TEST = { ACTIVATE: 'cashback-cards-activate-card' };

type Props = ViewProps & {
  card: Pick<CashbackCardType, 'id' | 'last4Digits' | 'type' | 'status' | 'blocked'> & {
    holderDetails: { firstName: string; lastName: string };
  };
  /** Without it, an inactive card has no button. */
  onActivate?: () => void;
};

/** The face of a Cashback Card. It fills the width that it is given. */
export function CardFace({ card, onActivate, style, ...others }: Props) {
  // The caller's style lands on the outer view, after the margin, so it can override the margin
  // but not the shape of the face.
  const styles = useStyles();
  const { firstName, lastName } = card.holderDetails;
  return (
    <View {...others} style={[styles.place, style]}>
      <View style={styles.face}>
        <CardArt />
        <Typography
          {...printed}
          role="img"
          aria-label={`Card ending in ${card.last4Digits}`}
          style={styles.number}
        >
          •••• •••• •••• {card.last4Digits}
        </Typography>
        <Typography {...printed} variant="small" style={styles.name}>
          {firstName} {lastName}
        </Typography>
        {card.blocked && (
          <Overlay>
            <View style={styles.lock}>
              <PadlockIcon size={48} color={colors.red800} title="Blocked" />
            </View>
          </Overlay>
        )}
        {card.status === CASHBACK_CARD_STATUS.INACTIVE && (
          <Overlay>
            {onActivate && (
              <Button size="small" testID={`${TEST.ACTIVATE}_${card.id}`} onPress={onActivate}>
                Activate
              </Button>
            )}
          </Overlay>
        )}
        {card.type === CASHBACK_CARD_TYPE.VIRTUAL && (
          <Typography {...printed} variant="small" style={styles.virtual}>
            VIRTUAL
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * Dims what was drawn before it and centres its children. An inactive card without onActivate is
 * still dimmed, just with no button. A card that is both blocked and inactive gets two layers,
 * which let 0.4 × 0.4 = 0.16 of the face show through, with the button above the padlock.
 */
function Overlay({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.overlay}>{children}</View>;
}

/**
 * The face's aspectRatio of 1.6 matches CardArt's viewBox, 320 / 200, so the picture fills it
 * without gaps; change both together. The hidden overflow clips the picture to the rounded
 * corners.
 */
const useStyles = makeDynamicStyles((theme) => ({
  place: { marginHorizontal: theme.spacing(1) },
  face: {
    overflow: 'hidden',
    aspectRatio: 1.6,
    justifyContent: 'center',
    padding: 12,
    borderRadius: 8,
    backgroundColor: DynamicValue(colors.purple800, colors.purple900),
  },
  number: { letterSpacing: 0.5, color: colorsCommon.brandWhite },
  name: { maxWidth: '75%', color: colorsDark.purple900 },
  virtual: { position: 'absolute', top: 8, left: 8, color: palette.pink },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(17, 17, 17, 0.6)',
  },
  lock: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 12,
    backgroundColor: colors.red300,
  },
}));
