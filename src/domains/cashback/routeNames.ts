import { CardsRoutes } from './cards/routeNames';
import { MoneyRoutes } from './money/routeNames';
import { OnboardingRoutes } from './onboarding/routeNames';
import { PhoneWalletsRoutes } from './phone-wallets/routeNames';
import { RewardsRoutes } from './rewards/routeNames';
import { WalletRoutes } from './wallet/routeNames';

/** Every screen of the card, for the shell and the other domains. Each area uses its own table. */
export const CashbackRoutes = {
  ...WalletRoutes,
  ...MoneyRoutes,
  ...CardsRoutes,
  ...OnboardingRoutes,
  ...PhoneWalletsRoutes,
  ...RewardsRoutes,
};
