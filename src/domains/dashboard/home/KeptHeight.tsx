import { useEffect, useState, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import { customerStore } from '@/core/platform/storage/customerStore';

type Props = {
  isLoading: boolean;
  children: ReactNode;
  /** Drawn below the children. */
  below: ReactNode;
};

const storage = customerStore();

/**
 * While its children load, they keep the height that they had at the last start. So the content below is there at once
 * and doesn't move under a finger. At a customer's first start that content waits.
 */
export function KeptHeight({ isLoading, children, below }: Props) {
  const [kept] = useState(() => storage.read('homeHeight'));
  const [height, setHeight] = useState<number>();
  useEffect(() => {
    if (!isLoading && height !== undefined) storage.write('homeHeight', String(height));
  }, [isLoading, height]);
  // In a browser, the width is 0 while another screen covers this one.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.width > 0 && setHeight(layout.height);
  return (
    <>
      <View
        onLayout={measure}
        style={isLoading && kept !== undefined && { height: Number(kept), overflow: 'hidden' }}
      >
        {children}
      </View>
      {(!isLoading || kept !== undefined) && below}
    </>
  );
}
