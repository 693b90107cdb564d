import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { FixedLineRoutes, BroadbandRoutes } from './routeNames';

export const FixedLineServicesNavigation: RouteEntry[] = [
  {
    name: FixedLineRoutes.BroadbandList,
    getComponent: () => NotBuiltScreen,
    link: 'broadband',
    stack: TabRoutes.Services,
  },
  {
    name: FixedLineRoutes.BroadbandAddNewService,
    getComponent: () => NotBuiltScreen,
    link: 'broadband/add-service',
    stack: TabRoutes.Services,
  },
  {
    name: FixedLineRoutes.BroadbandDashboard,
    getComponent: () => NotBuiltScreen,
    link: 'broadband/dashboard',
    stack: TabRoutes.Services,
  },
  {
    name: FixedLineRoutes.HomePhoneList,
    getComponent: () => NotBuiltScreen,
    link: 'homePhone',
    stack: TabRoutes.Services,
  },
];

/** The troubleshooting tree. */
export const BroadbandNavigation: RouteEntry[] = [
  {
    name: BroadbandRoutes.BroadbandActivated,
    getComponent: () => NotBuiltScreen,
    link: 'BroadbandActivated',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.BroadbandUnactivated,
    getComponent: () => NotBuiltScreen,
    link: 'BroadbandUnactivated',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.Router,
    getComponent: () => NotBuiltScreen,
    link: 'Router',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.NoEquipment,
    getComponent: () => NotBuiltScreen,
    link: 'NoEquipment',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.ConnectionIssues,
    getComponent: () => NotBuiltScreen,
    link: 'ConnectionIssues',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.NoConnection,
    getComponent: () => NotBuiltScreen,
    link: 'NoConnection',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.NoConnectionLink,
    getComponent: () => NotBuiltScreen,
    link: 'NoConnectionLink',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.MainTelephoneSocket,
    getComponent: () => NotBuiltScreen,
    link: 'MainTelephoneSocket',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.SubmitIssue,
    getComponent: () => NotBuiltScreen,
    link: 'SubmitIssue',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.Contact,
    getComponent: () => NotBuiltScreen,
    link: 'Contact',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.RouterSetupProblems,
    getComponent: () => NotBuiltScreen,
    link: 'RouterSetupProblems',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.RouterStatusLight,
    getComponent: () => NotBuiltScreen,
    link: 'RouterStatusLight',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.HandsetDialTone,
    getComponent: () => NotBuiltScreen,
    link: 'HandsetDialTone',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.HandsetNoise,
    getComponent: () => NotBuiltScreen,
    link: 'HandsetNoise',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.RouterBroadbandLight,
    getComponent: () => NotBuiltScreen,
    link: 'RouterBroadbandLight',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.RouterInternetLight,
    getComponent: () => NotBuiltScreen,
    link: 'RouterInternetLight',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.TelephoneSocket,
    getComponent: () => NotBuiltScreen,
    link: 'TelephoneSocket',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.StandardSocket,
    getComponent: () => NotBuiltScreen,
    link: 'StandardSocket',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.PrefilteredSocket,
    getComponent: () => NotBuiltScreen,
    link: 'PrefilteredSocket',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.FactoryReset,
    getComponent: () => NotBuiltScreen,
    link: 'FactoryReset',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.EthernetCableConnection,
    getComponent: () => NotBuiltScreen,
    link: 'EthernetCableConnection',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.EerosDevices,
    getComponent: () => NotBuiltScreen,
    link: 'EerosDevices',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.EerosSetup,
    getComponent: () => NotBuiltScreen,
    link: 'EerosSetup',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.TroubleshootConnection,
    getComponent: () => NotBuiltScreen,
    link: 'TroubleshootConnection',
    stack: TabRoutes.Support,
  },
];
