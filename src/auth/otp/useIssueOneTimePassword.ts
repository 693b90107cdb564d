/*
 * Wraps issueOTP as a hook that returns the same function on each render.
 */
import { issueOTP } from './identity';

export const useIssueOneTimePassword = () => issueOTP;
