import { route } from '@/app/navigation/route';

export const AccountRoutes = {
  Processing: route('AccountProcessing'),
};

export default AccountRoutes;
