/*
 * Draws a dashed box with one sentence and a button that opens the order screen for the given
 * card.
 */
import { View } from 'react-native';
import { useNavigateOnPress } from '@/components/hooks';
import { Button, DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { CardsRoutes } from '../routeNames';

export const TEST = { BUTTON: 'cashback-cards-order-physical' };

/** Offers a physical card to the holder of a virtual one. */
export function OrderPhysicalCardOffer(card: { cardId: string; walletId: string }) {
  const styles = useStyles();
  // The props object is passed on whole as the route's parameters, so its fields must keep the
  // names that the route declares. A prop added for display alone would end up in the parameters
  // too.
  const open = useNavigateOnPress(CardsRoutes.OrderPhysicalCard, card);
  return (
    <View style={styles.card}>
      <Typography textAlign="center">Switch to a physical card today.</Typography>
      <Button testID={TEST.BUTTON} onPress={open}>
        Find out more
      </Button>
    </View>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  card: {
    gap: theme.spacing(2),
    marginBottom: theme.spacing(3),
    padding: theme.spacing(2),
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 16,
    borderColor: DynamicValue(colors.purple100, colorsDark.grey500),
  },
}));
