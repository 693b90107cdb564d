import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { EnergyRoutes } from './routeNames';

export const EnergyNavigation: RouteEntry[] = [
  {
    name: EnergyRoutes.List,
    getComponent: () => NotBuiltScreen,
    link: 'energy',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.Read,
    getComponent: () => NotBuiltScreen,
    link: 'energy/reading/:serviceType/:energyServiceId/:meterSerialNumber',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.SubmitMeterReadings,
    getComponent: () => NotBuiltScreen,
    link: 'energy/submit-readings',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.SmartMeterBooking,
    getComponent: () => NotBuiltScreen,
    link: 'energy/smart/upgrade',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.SubmitAReading,
    getComponent: () => NotBuiltScreen,
    link: 'energy/submit-a-reading',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.EnterReading,
    getComponent: () => NotBuiltScreen,
    link: 'energy/enter-reading',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.ConfirmReading,
    getComponent: () => NotBuiltScreen,
    link: 'energy/confirm-reading',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.CompleteReading,
    getComponent: () => NotBuiltScreen,
    link: 'energy/complete-reading',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.Upsell,
    getComponent: () => NotBuiltScreen,
    link: 'energy/upsell',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.HelpArticle,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: EnergyRoutes.Contact,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: EnergyRoutes.ReadHistory,
    getComponent: () => NotBuiltScreen,
    link: 'energy/read-history',
    stack: TabRoutes.Services,
  },
];
