import { createContext } from 'react';
import type { Edge } from 'react-native-safe-area-context';

/** The phone's edges that the screen's frame keeps its content clear of. Outside of a frame there are none. */
export const FrameContext = createContext<readonly Edge[]>([]);
