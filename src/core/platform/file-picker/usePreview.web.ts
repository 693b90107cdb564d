import { useEffect, useState } from 'react';
import type { PickedFile } from './types';

/** The address under which a picked picture can be shown. It is valid while the component is there. */
export function usePreview({ content }: PickedFile): string | undefined {
  const [address] = useState(() => URL.createObjectURL(content));
  useEffect(() => () => URL.revokeObjectURL(address), [address]);
  return address;
}
