import type { EnergyMrAccountServicesQuery } from '@/core/graphql/services.generated';
import { useNavigation } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { openURL } from '@/components/calling';
import { EnergyRoutes } from '@/domains/energy/routeNames';

type Services = EnergyMrAccountServicesQuery['energyMRAccountServices'];

/** A feed-in tariff pays the customer, so there is nothing to top up. */
export const isPrepayService = ({ __typename, tariff }: Services[number]) =>
  (__typename === 'EnergyMRElectricityService' || __typename === 'EnergyMRGasService') &&
  tariff?.prepay === true;

export const isThereAnyPrepayService = (services: Services = []) => services.some(isPrepayService);

/** The props of the card for prepay customers. Undefined for others. */
export function usePrepayCustomer(services: Services | undefined) {
  const { navigateFromHome } = useNavigation();
  if (!isThereAnyPrepayService(services)) return undefined;
  return {
    copy: 'Top up your prepay account on the go.',
    onCardPress: () => navigateFromHome(EnergyRoutes.List),
    onPrepayPress: () => openURL(buildSettings.prepayTopUpUrl),
  };
}
