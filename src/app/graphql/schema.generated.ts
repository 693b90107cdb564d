export const FixedLineMyServicesServiceStatus = {
  Ceased: 'CEASED',
  Live: 'LIVE',
  Pending: 'PENDING'
} as const;

export type FixedLineMyServicesServiceStatus = typeof FixedLineMyServicesServiceStatus[keyof typeof FixedLineMyServicesServiceStatus];
export const RequestStatus = {
  Done: 'DONE',
  Failed: 'FAILED'
} as const;

export type RequestStatus = typeof RequestStatus[keyof typeof RequestStatus];
export const ServiceName = {
  BoilerInsurance: 'BOILER_INSURANCE',
  Broadband: 'BROADBAND',
  Cashback: 'CASHBACK',
  Electricity: 'ELECTRICITY',
  FeedInTariff: 'FEED_IN_TARIFF',
  Gas: 'GAS',
  HomeInsurance: 'HOME_INSURANCE',
  HomePhone: 'HOME_PHONE',
  Mobile: 'MOBILE',
  OstranaInsurance: 'OSTRANA_INSURANCE',
  VelmontInsurance: 'VELMONT_INSURANCE'
} as const;

export type ServiceName = typeof ServiceName[keyof typeof ServiceName];
export const ServiceStatus = {
  Ended: 'ENDED',
  InProgress: 'IN_PROGRESS',
  Live: 'LIVE',
  None: 'NONE'
} as const;

export type ServiceStatus = typeof ServiceStatus[keyof typeof ServiceStatus];
export const ServiceType = {
  Broadband: 'BROADBAND',
  Cashback: 'CASHBACK',
  Energy: 'ENERGY',
  Homephone: 'HOMEPHONE',
  Insurance: 'INSURANCE',
  Mobile: 'MOBILE'
} as const;

export type ServiceType = typeof ServiceType[keyof typeof ServiceType];
export const TrackingEventName = {
  FeedbackModalViewed: 'FEEDBACK_MODAL_VIEWED'
} as const;

export type TrackingEventName = typeof TrackingEventName[keyof typeof TrackingEventName];
export const TrackingEventOrigin = {
  MyAccount: 'MY_ACCOUNT'
} as const;

export type TrackingEventOrigin = typeof TrackingEventOrigin[keyof typeof TrackingEventOrigin];