import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { customerStore } from '@/core/platform/storage/customerStore';

const storage = customerStore();

/**
 * While a section loads, it keeps the height that it had at the last start. So the content below is there at once and
 * doesn't move under a finger. At a customer's first start there is no such height.
 */
export function useKeptHeight(name: string, isLoading: boolean) {
  const key = `${name}Height`;
  const [kept] = useState(() => storage.read(key));
  const [height, setHeight] = useState<number>();
  useEffect(() => {
    if (!isLoading && height !== undefined) storage.write(key, String(height));
  }, [key, isLoading, height]);
  return {
    hasHeight: !isLoading || kept !== undefined,
    /** The props of the view around the section. */
    frame: {
      // In a browser, the width is 0 while another screen covers this one.
      onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        layout.width > 0 && setHeight(layout.height),
      style: isLoading && kept !== undefined && ({ height: Number(kept), overflow: 'hidden' } as const),
    },
  };
}
