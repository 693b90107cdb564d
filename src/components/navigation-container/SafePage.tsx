import { useContext } from 'react';
import { SafeAreaView, type Edge, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { FrameContext } from './frame';

const ALL: Edge[] = ['top', 'right', 'bottom', 'left'];

/**
 * For a page that can be a whole screen or the body of one. Keeps clear of the phone's edges, except for those that a
 * surrounding frame keeps clear already.
 */
export function SafePage(props: Omit<SafeAreaViewProps, 'edges'>) {
  const kept = useContext(FrameContext);
  return <SafeAreaView {...props} edges={ALL.filter((edge) => !kept.includes(edge))} />;
}
