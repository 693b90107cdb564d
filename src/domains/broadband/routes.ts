import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { FixedLineRoutes, BroadbandRoutes } from './routeNames';

export const FixedLineServicesNavigation: RouteEntry[] = [
  {
    name: FixedLineRoutes.BroadbandList,
    get component() {
      return NotBuiltScreen;
    },
    link: 'broadband',
    stack: TabRoutes.Services,
  },
  {
    name: FixedLineRoutes.BroadbandAddNewService,
    get component() {
      return NotBuiltScreen;
    },
    link: 'broadband/add-service',
    stack: TabRoutes.Services,
  },
  {
    name: FixedLineRoutes.BroadbandDashboard,
    get component() {
      return NotBuiltScreen;
    },
    link: 'broadband/dashboard',
    stack: TabRoutes.Services,
  },
  {
    name: FixedLineRoutes.HomePhoneList,
    get component() {
      return NotBuiltScreen;
    },
    link: 'homePhone',
    stack: TabRoutes.Services,
  },
];

/** The troubleshooting tree. */
export const BroadbandNavigation: RouteEntry[] = [
  {
    name: BroadbandRoutes.BroadbandActivated,
    get component() {
      return NotBuiltScreen;
    },
    link: 'BroadbandActivated',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.BroadbandUnactivated,
    get component() {
      return NotBuiltScreen;
    },
    link: 'BroadbandUnactivated',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.Router,
    get component() {
      return NotBuiltScreen;
    },
    link: 'Router',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.NoEquipment,
    get component() {
      return NotBuiltScreen;
    },
    link: 'NoEquipment',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.ConnectionIssues,
    get component() {
      return NotBuiltScreen;
    },
    link: 'ConnectionIssues',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.NoConnection,
    get component() {
      return NotBuiltScreen;
    },
    link: 'NoConnection',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.NoConnectionLink,
    get component() {
      return NotBuiltScreen;
    },
    link: 'NoConnectionLink',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.MainTelephoneSocket,
    get component() {
      return NotBuiltScreen;
    },
    link: 'MainTelephoneSocket',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.SubmitIssue,
    get component() {
      return NotBuiltScreen;
    },
    link: 'SubmitIssue',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.Contact,
    get component() {
      return NotBuiltScreen;
    },
    link: 'Contact',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.RouterSetupProblems,
    get component() {
      return NotBuiltScreen;
    },
    link: 'RouterSetupProblems',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.RouterStatusLight,
    get component() {
      return NotBuiltScreen;
    },
    link: 'RouterStatusLight',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.HandsetDialTone,
    get component() {
      return NotBuiltScreen;
    },
    link: 'HandsetDialTone',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.HandsetNoise,
    get component() {
      return NotBuiltScreen;
    },
    link: 'HandsetNoise',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.RouterBroadbandLight,
    get component() {
      return NotBuiltScreen;
    },
    link: 'RouterBroadbandLight',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.RouterInternetLight,
    get component() {
      return NotBuiltScreen;
    },
    link: 'RouterInternetLight',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.TelephoneSocket,
    get component() {
      return NotBuiltScreen;
    },
    link: 'TelephoneSocket',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.StandardSocket,
    get component() {
      return NotBuiltScreen;
    },
    link: 'StandardSocket',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.PrefilteredSocket,
    get component() {
      return NotBuiltScreen;
    },
    link: 'PrefilteredSocket',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.FactoryReset,
    get component() {
      return NotBuiltScreen;
    },
    link: 'FactoryReset',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.EthernetCableConnection,
    get component() {
      return NotBuiltScreen;
    },
    link: 'EthernetCableConnection',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.EerosDevices,
    get component() {
      return NotBuiltScreen;
    },
    link: 'EerosDevices',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.EerosSetup,
    get component() {
      return NotBuiltScreen;
    },
    link: 'EerosSetup',
    stack: TabRoutes.Support,
  },
  {
    name: BroadbandRoutes.TroubleshootConnection,
    get component() {
      return NotBuiltScreen;
    },
    link: 'TroubleshootConnection',
    stack: TabRoutes.Support,
  },
];
