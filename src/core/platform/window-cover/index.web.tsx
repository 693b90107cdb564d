/*
 * Renders the children where they stand, without a window of their own.
 */
import type { ReactNode } from 'react';

export { Cover as WindowCover } from './Cover';

export const WindowLayer = ({ children }: { children: ReactNode }) => children;
