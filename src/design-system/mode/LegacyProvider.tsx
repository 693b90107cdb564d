import type { ReactElement } from 'react';
import { ThemeProvider } from '../legacy/engine/ThemeProvider';
import { useLegacyTheme } from '../legacy/theme/useLegacyTheme';

/** Provides the legacy theme in the current colour mode. */
export function LegacyProvider({ children }: { children: ReactElement }) {
  return <ThemeProvider {...useLegacyTheme()}>{children}</ThemeProvider>;
}
