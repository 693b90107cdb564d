import { openUrl } from '@/core/platform/links';

/** Opens the shop's page. The shop chooses the address, so only http and https are allowed. */
export const openShop = async (address: string) => {
  if (!/^https?:\/\//i.test(address)) return false;
  return openUrl(address).then(
    () => true,
    () => false,
  );
};
