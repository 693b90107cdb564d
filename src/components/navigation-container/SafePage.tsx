import { useContext } from 'react';
import { SafeAreaView, type Edge, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { FrameContext } from './frame';

const ALL: Edge[] = ['top', 'right', 'bottom', 'left'];

/** For what can be a whole screen as well as the body of one: keeps clear of the edges that no frame has seen to. */
export function SafePage(props: Omit<SafeAreaViewProps, 'edges'>) {
  const kept = useContext(FrameContext);
  return <SafeAreaView {...props} edges={ALL.filter((edge) => !kept.includes(edge))} />;
}
