import { Children, type ComponentType, type ReactNode } from 'react';

/** Wraps plain text in the component that styles it. Elements stay as they are. */
export const textIn = (Text: ComponentType<{ children: ReactNode }>, children: ReactNode) =>
  Children.toArray(children).some((child) => typeof child === 'string') ? <Text>{children}</Text> : children;
