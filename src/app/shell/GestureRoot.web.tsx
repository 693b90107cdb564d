import type { ReactNode } from 'react';

/** A browser's page hears of gestures by itself. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
