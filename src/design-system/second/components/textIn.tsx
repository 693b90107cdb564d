import { Children, type ComponentType, type ReactNode } from 'react';

/** Puts plain text into the component that styles it, and leaves elements as they are. */
export const textIn = (Text: ComponentType<{ children: ReactNode }>, children: ReactNode) =>
  Children.toArray(children).some((child) => typeof child === 'string') ? <Text>{children}</Text> : children;
