import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { EnergyRoutes } from './routeNames';

export const EnergyNavigation: RouteEntry[] = [
  {
    name: EnergyRoutes.List,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.Read,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/reading/:serviceType/:energyServiceId/:meterSerialNumber',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.SubmitMeterReadings,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/submit-readings',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.SmartMeterBooking,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/smart/upgrade',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.SubmitAReading,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/submit-a-reading',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.EnterReading,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/enter-reading',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.ConfirmReading,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/confirm-reading',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.CompleteReading,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/complete-reading',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.Upsell,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/upsell',
    stack: TabRoutes.Services,
  },
  {
    name: EnergyRoutes.HelpArticle,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: EnergyRoutes.Contact,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: EnergyRoutes.ReadHistory,
    get component() {
      return NotBuiltScreen;
    },
    link: 'energy/read-history',
    stack: TabRoutes.Services,
  },
];
