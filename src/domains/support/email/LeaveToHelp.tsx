import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';

/** Returns to the first screen of the help if a link opens a step of an e-mail without a topic. */
export function LeaveToHelp() {
  const { popToTop } = useNavigation();
  useEffect(() => popToTop(), [popToTop]);
  return null;
}
