import { route } from '@/app/navigation/route';

export const AccountRoutes = {
  Processing: route<{ isProcessing?: boolean }>('AccountProcessing'),
};

export default AccountRoutes;
