import { createContext } from 'react';
import type { Edge } from 'react-native-safe-area-context';

/** The edges of the phone that the surrounding screen frame keeps clear. Empty outside a frame. */
export const FrameContext = createContext<readonly Edge[]>([]);
