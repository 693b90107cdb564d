export const EnergyRoutes = {
  List: 'MetersList',
  Read: 'MeterRead',
  SubmitMeterReadings: 'SubmitMeterReadings',
  MeterReadingsSubmitSuccess: 'MeterReadingsSubmitSuccess',
  SmartMeterBooking: 'SmartMeterBooking',
  SubmitAReading: 'SubmitAReading',
  EnterReading: 'EnterReading',
  ConfirmReading: 'ConfirmReading',
  CompleteReading: 'CompleteReading',
  Upsell: 'Upsell',
  HelpArticle: 'EnergyHelpArticle',
  Contact: 'EnergyContact',
  ReadHistory: 'ReadHistory',
} as const;

export default EnergyRoutes;
