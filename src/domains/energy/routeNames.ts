import { route } from '@/app/navigation/route';

export const EnergyRoutes = {
  List: route('MetersList'),
  Read: route<{ serviceType: string; energyServiceId: string; meterSerialNumber: string }>('MeterRead'),
  SubmitMeterReadings: route('SubmitMeterReadings'),
  SmartMeterBooking: route('SmartMeterBooking'),
  SubmitAReading: route('SubmitAReading'),
  EnterReading: route('EnterReading'),
  ConfirmReading: route('ConfirmReading'),
  CompleteReading: route('CompleteReading'),
  Upsell: route('Upsell'),
  HelpArticle: route('EnergyHelpArticle'),
  Contact: route('EnergyContact'),
  ReadHistory: route('ReadHistory'),
};

export default EnergyRoutes;
