import { useEffect, useState } from 'react';
import type { PickedFile } from './types';

/** The address under which a picked picture can be shown. It is valid while the component is there. */
export function usePreview({ content }: PickedFile): string | undefined {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    const created = URL.createObjectURL(content);
    setAddress(created);
    return () => URL.revokeObjectURL(created);
  }, [content]);
  return address;
}
