import { store } from '@/app/state/store';
import { accessTokenAtom } from '@/auth/state/auth';
import { issueOTP } from './identity';

const issueOneTimePassword = () => issueOTP(store.get(accessTokenAtom));

export const useIssueOneTimePassword = () => issueOneTimePassword;
