import { useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones have nothing to do here: touches don't reach what a layer covers. */
export const useCover = () => useRef<ViewInstance>(null);
