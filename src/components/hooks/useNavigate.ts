import { useNavigation, type Params } from '@/app/navigation';

export const useNavigate = () => useNavigation().navigate;

const isPressEvent = (value: unknown) =>
  typeof value === 'object' && value !== null && 'nativeEvent' in value;

/** Serves as a press handler, and as a function that is called with other parameters. */
export function useNavigateOnPress(route: string, params?: Params) {
  const navigate = useNavigate();
  return (argument?: unknown) =>
    navigate(route, argument && !isPressEvent(argument) ? (argument as Params) : params);
}
