/*
 * Ties each energy route to its screen, and in most cases to a link path and the Services tab. The
 * names come from EnergyRoutes, so a screen is registered under the same route that callers
 * navigate to. Several routes may share one screen.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { SupportArticleScreen } from '@/domains/support';
import { SubmitAReadingScreen } from './meters/SubmitAReadingScreen';
import { EnergyRoutes } from './routeNames';
import { ReadHistoryScreen } from './history/ReadHistoryScreen';
import { Contact } from './more/Contact';
import { EnergyUpsellScreen } from './more/EnergyUpsellScreen';
import { SmartMeterBookingScreen } from './more/SmartMeterBookingScreen';
import { CompleteReadingScreen } from './reading/CompleteReadingScreen';
import { ConfirmReadingScreen } from './reading/ConfirmReadingScreen';
import { EnterReadingScreen } from './reading/EnterReadingScreen';

const stack = TabRoutes.Services;

/**
 * The two modal entries, HelpArticle and Contact, have neither a link nor a stack. The others have
 * both.
 */
export const EnergyNavigation: RouteEntry[] = [
  { name: EnergyRoutes.List, getComponent: () => SubmitAReadingScreen, link: 'energy', stack },
  {
    name: EnergyRoutes.Read,
    // The names after the colons in the link match the parameter names in the type of
    // EnergyRoutes.Read, so a change to one needs the same change in the other.
    getComponent: () => SubmitAReadingScreen,
    link: 'energy/reading/:serviceType/:energyServiceId/:meterSerialNumber',
    stack,
  },
  {
    name: EnergyRoutes.SubmitMeterReadings,
    getComponent: () => SubmitAReadingScreen,
    link: 'energy/submit-readings',
    stack,
  },
  {
    name: EnergyRoutes.SmartMeterBooking,
    getComponent: () => SmartMeterBookingScreen,
    link: 'energy/smart/upgrade',
    stack,
  },
  {
    name: EnergyRoutes.SubmitAReading,
    getComponent: () => SubmitAReadingScreen,
    link: 'energy/submit-a-reading',
    stack,
  },
  {
    name: EnergyRoutes.EnterReading,
    getComponent: () => EnterReadingScreen,
    link: 'energy/enter-reading',
    stack,
  },
  {
    name: EnergyRoutes.ConfirmReading,
    getComponent: () => ConfirmReadingScreen,
    link: 'energy/confirm-reading',
    stack,
  },
  {
    name: EnergyRoutes.CompleteReading,
    // The path has no place for success, and the route's type lets it be absent, so the screen can
    // be opened without an outcome.
    getComponent: () => CompleteReadingScreen,
    link: 'energy/complete-reading',
    stack,
  },
  { name: EnergyRoutes.Upsell, getComponent: () => EnergyUpsellScreen, link: 'energy/upsell', stack },
  {
    name: EnergyRoutes.HelpArticle,
    getComponent: () => SupportArticleScreen,
    options: { presentation: 'modal' },
  },
  { name: EnergyRoutes.Contact, getComponent: () => Contact, options: { presentation: 'modal' } },
  {
    name: EnergyRoutes.ReadHistory,
    getComponent: () => ReadHistoryScreen,
    link: 'energy/read-history',
    stack,
  },
];
