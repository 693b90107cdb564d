import { store } from '@/app/state/store';
import { accessTokenAtom } from '@/auth/session/state/auth';
import { issueOTP } from './identity';

const issueOneTimePassword = () => issueOTP(store.get(accessTokenAtom));

export const useIssueOneTimePassword = () => issueOneTimePassword;
