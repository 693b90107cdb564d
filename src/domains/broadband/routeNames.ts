import { route } from '@/core/navigation/route';

/** Broadband and home phone services. Their troubleshooting pages are in `BroadbandRoutes`. */
export const FixedLineRoutes = {
  BroadbandList: route('BroadbandServices'),
  BroadbandAddNewService: route('BroadbandAddNewService'),
  BroadbandDashboard: route<{ service?: { id: string } }>('BroadbandDashboard'),
  HomePhoneList: route('HomePhoneServices'),
};

/** The troubleshooting pages. */
export const BroadbandRoutes = {
  BroadbandActivated: route('BroadbandActivated'),
  BroadbandUnactivated: route('BroadbandUnactivated'),
  NoEquipment: route('NoEquipment'),
  ConnectionIssues: route('ConnectionIssues'),
  Router: route('Router'),
  NoConnection: route('NoConnection'),
  NoConnectionLink: route('NoConnectionLink'),
  SubmitIssue: route('SubmitIssue'),
  Contact: route<{ title?: string; desc?: string }>('Contact'),
  RouterSetupProblems: route('RouterSetupProblems'),
  MainTelephoneSocket: route('MainTelephoneSocket'),
  RouterStatusLight: route('RouterStatusLight'),
  HandsetNoise: route('HandsetNoise'),
  HandsetDialTone: route('HandsetDialTone'),
  RouterBroadbandLight: route('RouterBroadbandLight'),
  RouterInternetLight: route('RouterInternetLight'),
  TelephoneSocket: route('TelephoneSocket'),
  StandardSocket: route('StandardSocket'),
  PrefilteredSocket: route('PrefilteredSocket'),
  FactoryReset: route('FactoryReset'),
  EthernetCableConnection: route('EthernetCableConnection'),
  EerosDevices: route('EerosDevices'),
  EerosSetup: route('EerosSetup'),
  TroubleshootConnection: route('TroubleshootConnection'),
};
