/*
 * Draws a row of tabs that switches between three routes of the same wallet. The selected tab
 * isn't kept in state: it is worked out at each render from the name of the current route, so it
 * follows the navigation by itself. Pressing a tab only navigates, with the wallet's id as the
 * parameter. The cards tab also carries a dot while the wallet has a card to activate.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { DynamicValue, makeDynamicStyles, palette, Pressable, Typography } from '@/design-system/first';
import { cardsToActivateWithWalletId } from '../../cards';
import { CardsRoutes } from '../../cards/routeNames';
import { RewardsRoutes } from '../../rewards/routeNames';
import { NAVIGATION_STATUS } from '../../shared/constants';
import { WalletRoutes } from '../routeNames';

export const TEST = {
  BALANCE: 'cashback-navigation-balance',
  CARDS: 'cashback-navigation-cards',
  RETAILERS: 'cashback-navigation-retailers',
};

const { BALANCE, CARDS, RETAILERS } = NAVIGATION_STATUS;

/**
 * The order here is the order on the screen. A label is the visible text, the React key and the
 * value that is compared with the selected tab, so no two entries may share one.
 */
const buttons = [
  { label: BALANCE, route: WalletRoutes.WalletDetails, testID: TEST.BALANCE },
  { label: CARDS, route: CardsRoutes.WalletCards, testID: TEST.CARDS },
  { label: RETAILERS, route: RewardsRoutes.Retailers, testID: TEST.RETAILERS },
];

/**
 * A route that isn't among the buttons falls back to the balance, so one tab is selected wherever
 * the bar is placed.
 */
const getSelectedButtonFromRouteName = (name: string) =>
  buttons.find(({ route }) => route === name)?.label ?? BALANCE;

type Props = { wallet: { id: string; cards?: readonly { status: string }[] | null } };

/** The tabs for the wallet's three pages: balance, cards and retailers. */
export function CashbackNavigation({ wallet }: Props) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const selected = getSelectedButtonFromRouteName(useRoute().name);
  // The helper takes a list of wallets, hence the array around this one. Only the length of its
  // result matters here, since the dot shows no number.
  const hasCardToActivate = cardsToActivateWithWalletId([wallet]).length > 0;
  return (
    <View role="tablist" style={styles.bar}>
      {buttons.map(({ label, route, testID }) => (
        <Pressable
          key={label}
          testID={testID}
          role="tab"
          aria-selected={label === selected}
          onPress={() => navigate(route, { walletId: wallet.id })}
          style={[styles.button, label === selected && styles.selected]}
        >
          <Typography variant="bodyHighlight" textAlign="center" maxFontSizeMultiplier={1.4}>
            {label}
          </Typography>
          {label === CARDS && hasCardToActivate && (
            <View style={styles.dot} role="img" aria-label="A card waits to be activated" />
          )}
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The dot is placed absolutely, so the label doesn't move when it appears. Its radius is half of
 * its 8 by 8 size, which makes it a circle.
 */
const useStyles = makeDynamicStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    padding: theme.spacing(1),
    borderBottomWidth: 1,
    borderBottomColor: DynamicValue(palette.codGray10, palette.codGray80),
    backgroundColor: theme.colors.surface,
  },
  button: { flex: 1, paddingVertical: theme.spacing(1), borderRadius: theme.roundness / 2 },
  selected: { backgroundColor: theme.colors.background },
  dot: {
    position: 'absolute',
    top: -4,
    right: theme.roundness / 2,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.colors.error,
  },
}));
