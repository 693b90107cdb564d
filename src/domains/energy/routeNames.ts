/*
 * Gives the energy screens their route names in one place, with the type of the parameters where a
 * route takes them, so that the navigation table and the callers share the same definitions.
 */
import { route } from '@/core/navigation/route';

export const EnergyRoutes = {
  List: route('MetersList'),
  Read: route<{ serviceType: string; energyServiceId: string; meterSerialNumber: string }>('MeterRead'),
  SubmitMeterReadings: route('SubmitMeterReadings'),
  SmartMeterBooking: route('SmartMeterBooking'),
  SubmitAReading: route('SubmitAReading'),
  EnterReading: route('EnterReading'),
  ConfirmReading: route('ConfirmReading'),
  CompleteReading: route<{ success?: boolean }>('CompleteReading'),
  Upsell: route('Upsell'),
  HelpArticle: route<{ articleId: string }>('EnergyHelpArticle'),
  Contact: route('EnergyContact'),
  ReadHistory: route('ReadHistory'),
};
