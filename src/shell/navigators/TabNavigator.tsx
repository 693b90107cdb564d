import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused, type NavigationState } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { endVisit, TabRoutes } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import { tabBarHeightAtom } from '@/components/toasts';
import {
  CashbackTabIcon,
  HomeTabIcon,
  MoreTabIcon,
  ServicesTabIcon,
  SupportTabIcon,
} from '@/design-system/icons';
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

/** Keeps the Tab key out of hidden tabs in browsers. Phones hide those tabs anyway, and don't know this style. */
const BEHIND: object = { visibility: 'hidden' };

const isInFront = ({ routes, index }: NavigationState, key: string) => routes[index]!.key === key;

const tabs = [
  { name: TabRoutes.Home, icon: HomeTabIcon, component: HomeNavigator },
  { name: TabRoutes.Services, icon: ServicesTabIcon, component: ServicesNavigator },
  { name: TabRoutes.Cashback, icon: CashbackTabIcon, component: CashbackNavigator },
  { name: TabRoutes.Support, icon: SupportTabIcon, component: SupportNavigator },
  { name: TabRoutes.More, icon: MoreTabIcon, component: MoreNavigator },
] as const;

/** Tells toasts to leave the tab bar free while it is in front. A component, so that the tabs don't render with it. */
function RoomForBar({ height }: { height: number }) {
  const isInFront = useIsFocused();
  const setHeight = useSetAtom(tabBarHeightAtom);
  useEffect(() => {
    if (!isInFront) return undefined;
    setHeight(height);
    return () => setHeight(0);
  }, [isInFront, height, setHeight]);
  return null;
}

export function TabNavigator() {
  const { bottom } = useSafeAreaInsets();
  const height = BAR_HEIGHT + bottom;
  // On Android the root stack leaves space for the system's bar. The tab bar extends into that space.
  const marginBottom = deviceInfo.os === 'android' ? -bottom : undefined;
  return (
    <>
      <RoomForBar height={height} />
      <Tabs.Navigator
        screenListeners={endVisit}
        screenOptions={({ navigation, route }) => ({
          headerShown: false,
          sceneStyle: isInFront(navigation.getState(), route.key) ? undefined : BEHIND,
          tabBarStyle: { height, marginBottom },
          // The label contains the icon.
          tabBarIcon: () => null,
          tabBarIconStyle: { display: 'none' },
          // Without it, the library mixes a colour with a package that takes 17 ms to load.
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
              // Otherwise screen readers read the name twice, once for the icon.
              tabBarAccessibilityLabel: name,
              tabBarLabel: ({ focused }) => <Tab focused={focused} icon={icon} label={name} />,
            }}
          />
        ))}
      </Tabs.Navigator>
    </>
  );
}
