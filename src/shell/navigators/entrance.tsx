import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

type Props = { options?: NativeStackNavigationOptions; children: ReactNode };

/** Moves a screen when it opens. Phones do that by themselves. */
export const Entrance = ({ children }: Props) => children;

/** The layout of a stack whose screens move. */
export const movingStack = undefined;
