import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';

/** For a link into the middle of an e-mail, where nobody has said yet what it is about. */
export function LeaveToHelp() {
  const { popToTop } = useNavigation();
  useEffect(() => popToTop(), [popToTop]);
  return null;
}
