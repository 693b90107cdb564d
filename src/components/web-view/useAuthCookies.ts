/*
 * Turns the session's two tokens into the text of one Cookie header, in which both cookies carry
 * the same host and expiry.
 */
import { now } from '@/core/platform/clock';
import { useAuthState } from '@/core/session/state/auth';
import { cookieHeader } from './cookieHeader';

/**
 * Milliseconds, counted from the render that builds the cookies, not from the request.
 */
const LIFE = 60_000;

const attributesFor = (hostname: string) => ({
  Domain: hostname,
  Expires: new Date(now() + LIFE).toUTCString(),
  SameSite: 'Strict',
  HttpOnly: true as const,
  Secure: true as const,
});

/** The session as cookies, for the first request of a web page. */
export function useAuthCookies(hostname: string) {
  const [{ accessToken, refreshToken }] = useAuthState();
  const attributes = attributesFor(hostname);
  return [
    cookieHeader('qv-access-token', accessToken, attributes),
    cookieHeader('qv-refresh-token', refreshToken, attributes),
  ].join('; ');
}
