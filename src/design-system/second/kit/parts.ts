import { createContext, useContext } from 'react';
import type { StyleProps } from './styleProps';
import type { Parts, Resolved } from './styleTheme';

/** What a component tells those inside it: how its parts look, and the state that it is in. */
export const OwnerContext = createContext<Pick<Resolved, 'parts' | 'state'>>({ parts: {}, state: 0 });

const none: StyleProps = {};

/** The properties that the surrounding component has for a part of it. */
export const usePart = (name: keyof Parts): StyleProps => useContext(OwnerContext).parts[name] ?? none;
