/*
 * Registers the screens for fixed-line services and for broadband troubleshooting. The first list
 * spells out its entries and puts them in the Services tab, while the second is built from
 * `BroadbandRoutes` and belongs to the Support tab. A route added to `BroadbandRoutes` therefore
 * gets an entry without a change here.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { BroadbandRoutes, FixedLineRoutes } from './routeNames';
import { ServiceListOrDetailsSwitch } from './services/ServiceListOrDetailsSwitch';
import { HomePhoneServicesScreen } from './services/HomePhoneServicesScreen';
import { AddNewServiceScreen, DashboardScreen } from './services/webPages';
import { ContactScreen } from './troubleshooting/ContactScreen';
import { SubmitIssue } from './troubleshooting/SubmitIssue';
import { TroubleshootConnection } from './troubleshooting/TroubleshootConnection';
import { TroubleshootingScreen } from './troubleshooting/TroubleshootingScreen';

const stack = TabRoutes.Services;

export const FixedLineServicesNavigation: RouteEntry[] = [
  {
    name: FixedLineRoutes.BroadbandList,
    getComponent: () => ServiceListOrDetailsSwitch,
    link: 'broadband',
    stack,
  },
  {
    name: FixedLineRoutes.BroadbandAddNewService,
    getComponent: () => AddNewServiceScreen,
    link: 'broadband/add-service',
    stack,
  },
  {
    name: FixedLineRoutes.BroadbandDashboard,
    getComponent: () => DashboardScreen,
    link: 'broadband/dashboard',
    stack,
  },
  {
    name: FixedLineRoutes.HomePhoneList,
    getComponent: () => HomePhoneServicesScreen,
    link: 'homePhone',
    stack,
  },
];

/**
 * Holds only the exceptions; a troubleshooting route without an entry here gets the general
 * screen.
 */
const screens: Readonly<Record<string, () => React.JSX.Element>> = {
  [BroadbandRoutes.Contact]: ContactScreen,
  [BroadbandRoutes.SubmitIssue]: SubmitIssue,
  [BroadbandRoutes.TroubleshootConnection]: TroubleshootConnection,
};

/** The troubleshooting pages. The link of each route is the route's name. */
export const BroadbandNavigation: RouteEntry[] = Object.values(BroadbandRoutes).map((name) => ({
  name,
  // `BroadbandRoutes.Contact` finds `ContactScreen`, whereas `BroadbandRoutes.Router` finds
  // nothing and falls back to `TroubleshootingScreen`.
  getComponent: () => screens[name] ?? TroubleshootingScreen,
  link: name,
  stack: TabRoutes.Support,
}));
