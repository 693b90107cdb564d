import { openUrl } from '@/core/platform/links';

/** A shop may name any address, and only web pages are for people to see. */
export const openShop = async (address: string) => {
  if (!/^https?:\/\//i.test(address)) return false;
  return openUrl(address).then(
    () => true,
    () => false,
  );
};
