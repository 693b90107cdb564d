import { route } from '@/app/navigation/route';

export const BrowserRoutes = {
  Browser: route<{ uri: string; title?: string }>('Browser'),
};

export default BrowserRoutes;
