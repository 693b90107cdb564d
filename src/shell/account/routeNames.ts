/*
 * Names the route of the account message, with its optional parameter.
 */
import { route } from '@/core/navigation/route';

export const AccountRoutes = {
  Processing: route<{ isProcessing?: boolean }>('AccountProcessing'),
};
