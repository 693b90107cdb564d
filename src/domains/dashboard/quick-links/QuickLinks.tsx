/*
 * Lists four links that each record a click and open a screen. The row components only hand
 * QuickLink their title, icon, route and category, and QuickLink adds the colour, the test ID and
 * the press handler. The category is sent to analytics and also forms the test ID, so changing it
 * affects both.
 */
import { useNavigation, type RouteName } from '@/core/navigation';
import { GroupedListContainer } from '@/components/list-kit';
import { NavigateRow, type RowIcon } from '@/components/rows';
import { useDynamicValue } from '@/design-system/first';
import { BillIcon, MovingHomeIcon, PaymentIcon, UserMediumIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { useTrackQuickLinkClicked } from '../analytics';
import { DashboardRoutes } from '../routeNames';

/** Links to the screens that customers open most. */
export const QuickLinks = () => (
  <GroupedListContainer>
    <BillsRow />
    <PaymentsRow />
    <HomeMove />
    <ReferAFriend />
  </GroupedListContainer>
);

const BillsRow = () => <QuickLink title="Bills" icon={BillIcon} route={BillsRoutes.Bills} category="bills" />;

const PaymentsRow = () => (
  <QuickLink title="Payments" icon={PaymentIcon} route={BillsRoutes.Payments} category="payments" />
);

const HomeMove = () => (
  <QuickLink
    title="Moving home"
    icon={MovingHomeIcon}
    route={DashboardRoutes.MovingHome}
    category="moving home"
  />
);

/**
 * Keeps the same pink in either theme, as a color given here replaces the value that QuickLink
 * would choose.
 */
const ReferAFriend = () => (
  <QuickLink
    title="Refer a friend"
    icon={UserMediumIcon}
    color={colors.pink300}
    route={DashboardRoutes.ReferAFriend}
    category="refer a friend"
  />
);

/**
 * Without a color, the icon takes the usual one for the theme.
 */
type QuickLinkProps = { title: string; icon: RowIcon; color?: string; route: RouteName; category: string };

function QuickLink({ title, icon, color, route, category }: QuickLinkProps) {
  const { navigate } = useNavigation();
  const trackClicked = useTrackQuickLinkClicked();
  const usualColor = useDynamicValue(colors.purple800, colorsDark.pink700);
  return (
    <NavigateRow
      title={title}
      icon={icon}
      iconStyle={{ color: color ?? usualColor }}
      testID={`quick-link-${category.replaceAll(' ', '-')}`}
      onPress={() => {
        // Analytics gets the category with its spaces, while the test ID has hyphens: "moving
        // home" gives quick-link-moving-home.
        trackClicked({ category });
        navigate(route);
      }}
    />
  );
}
