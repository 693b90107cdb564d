import { createContext, useContext } from 'react';
import type { StyleProps } from './styleProps';
import type { Parts, Resolved } from './styleTheme';

/** Passes the styles of a component's parts, and its state, to the components inside it. */
export const OwnerContext = createContext<Pick<Resolved, 'parts' | 'state'>>({ parts: {}, state: 0 });

const none: StyleProps = {};

/** The style props that the surrounding component sets for one of its parts. */
export const usePart = (name: keyof Parts): StyleProps => useContext(OwnerContext).parts[name] ?? none;
