import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NavigationState } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { endVisit, TabRoutes } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import {
  CashbackTabIcon,
  HomeTabIcon,
  MoreTabIcon,
  ServicesTabIcon,
  SupportTabIcon,
} from '@/design-system/icons';
import { tabEntrance } from './entrance';
import { Tab } from './Tab';
import {
  CashbackNavigator,
  HomeNavigator,
  MoreNavigator,
  ServicesNavigator,
  SupportNavigator,
} from './TabNavigators';

const Tabs = createBottomTabNavigator();

const BAR_HEIGHT = 60;

/** Keeps a browser's keyboard out of the tabs that can't be seen. Phones take them away, and know no such style. */
const BEHIND: object = { visibility: 'hidden' };

const isInFront = ({ routes, index }: NavigationState, key: string) => routes[index]!.key === key;

const tabs = [
  { name: TabRoutes.Home, icon: HomeTabIcon, component: HomeNavigator },
  { name: TabRoutes.Services, icon: ServicesTabIcon, component: ServicesNavigator },
  { name: TabRoutes.Cashback, icon: CashbackTabIcon, component: CashbackNavigator },
  { name: TabRoutes.Support, icon: SupportTabIcon, component: SupportNavigator },
  { name: TabRoutes.More, icon: MoreTabIcon, component: MoreNavigator },
] as const;

export function TabNavigator() {
  const { bottom } = useSafeAreaInsets();
  // The root stack pads Android's content by the inset; the bar takes that strip back.
  const marginBottom = deviceInfo.os === 'android' ? -bottom : undefined;
  return (
    <Tabs.Navigator
      screenListeners={endVisit}
      screenOptions={({ navigation, route }) => ({
        headerShown: false,
        sceneStyle: isInFront(navigation.getState(), route.key) ? tabEntrance : BEHIND,
        tabBarStyle: { height: BAR_HEIGHT + bottom, marginBottom },
        // The label draws the icon.
        tabBarIcon: () => null,
        tabBarIconStyle: { display: 'none' },
        // Left out, it is mixed from two others by a package that takes 17 ms to load.
        tabBarInactiveTintColor: 'transparent',
      })}
    >
      {tabs.map(({ name, icon, component }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={component}
          options={{
            tabBarButtonTestID: `navigation-tab-${name}`,
            // Otherwise it is read out twice, once for the icon.
            tabBarAccessibilityLabel: name,
            tabBarLabel: ({ focused }) => <Tab focused={focused} icon={icon} label={name} />,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
