import type { LinkingOptions } from '@react-navigation/native';
import { atom } from 'jotai';

type Linking = LinkingOptions<Record<string, object | undefined>>;

/** The table of paths. It comes with the logged-in app, which is the first to need it. */
export const linkingAtom = atom<Linking | undefined>(undefined);
