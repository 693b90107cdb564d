import type { RouteEntry } from '@/core/navigation';
import { cardsRoutes } from './cards/routes';
import { moneyRoutes } from './money/routes';
import { onboardingRoutes } from './onboarding/routes';
import { phoneWalletsRoutes } from './phone-wallets/routes';
import { rewardsRoutes } from './rewards/routes';
import { walletRoutes } from './wallet/routes';

/** Each area lists its own screens. Those without a stack open in front of the tabs. */
export const CashbackNavigation: RouteEntry[] = [
  ...walletRoutes,
  ...moneyRoutes,
  ...cardsRoutes,
  ...onboardingRoutes,
  ...phoneWalletsRoutes,
  ...rewardsRoutes,
];
