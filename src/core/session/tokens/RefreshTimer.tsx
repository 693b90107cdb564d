/*
 * Runs the token refresh hook as a component that draws nothing.
 */
import { useRefreshTokens } from './useRefreshTokens';

export default function RefreshTimer() {
  useRefreshTokens();
  return null;
}
