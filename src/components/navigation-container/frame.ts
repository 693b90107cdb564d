import { createContext } from 'react';

/** True inside a screen's frame, which keeps its content clear of the phone's edges. */
export const FrameContext = createContext(false);
