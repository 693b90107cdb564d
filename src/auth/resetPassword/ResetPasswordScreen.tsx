export { NotBuiltScreen as ResetPasswordScreen } from '@/components/not-built/NotBuiltScreen';
