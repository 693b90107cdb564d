export const FixedLineRoutes = {
  BroadbandList: 'BroadbandServices',
  BroadbandAddNewService: 'BroadbandAddNewService',
  BroadbandDashboard: 'BroadbandDashboard',
  HomePhoneList: 'HomePhoneServices',
} as const;

export const BroadbandRoutes = {
  BroadbandActivated: 'BroadbandActivated',
  BroadbandUnactivated: 'BroadbandUnactivated',
  NoEquipment: 'NoEquipment',
  ConnectionIssues: 'ConnectionIssues',
  Router: 'Router',
  NoConnection: 'NoConnection',
  NoConnectionLink: 'NoConnectionLink',
  SubmitIssue: 'SubmitIssue',
  Contact: 'Contact',
  RouterSetupProblems: 'RouterSetupProblems',
  MainTelephoneSocket: 'MainTelephoneSocket',
  RouterStatusLight: 'RouterStatusLight',
  HandsetNoise: 'HandsetNoise',
  HandsetDialTone: 'HandsetDialTone',
  RouterBroadbandLight: 'RouterBroadbandLight',
  RouterInternetLight: 'RouterInternetLight',
  TelephoneSocket: 'TelephoneSocket',
  StandardSocket: 'StandardSocket',
  PrefilteredSocket: 'PrefilteredSocket',
  FactoryReset: 'FactoryReset',
  EthernetCableConnection: 'EthernetCableConnection',
  EerosDevices: 'EerosDevices',
  EerosSetup: 'EerosSetup',
  TroubleshootConnection: 'TroubleshootConnection',
} as const;

export default FixedLineRoutes;
