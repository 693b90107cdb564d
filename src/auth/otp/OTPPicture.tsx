/*
 * Centres a picture in a fixed 150 by 150 box, so the content below doesn't move; both entries of
 * the size table fit it.
 */
import type { ComponentProps } from 'react';
import { ResponsiveImage } from '@/components/display';
import { Center } from '@/design-system/second';

const SIZES = { 0: { width: 98, height: 100 }, 641: { width: 147, height: 150 } };

export const OTPPicture = ({ source }: Pick<ComponentProps<typeof ResponsiveImage>, 'source'>) => (
  <Center width={150} height={150}>
    <ResponsiveImage source={source} sizes={SIZES} />
  </Center>
);
