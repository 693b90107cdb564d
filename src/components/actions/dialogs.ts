import { InfoAlert } from '@/components/dialogs';

/** For an action whose outcome is unknown. `what` completes "whether …". */
export const sayUnconfirmed = (what: string) =>
  InfoAlert(
    'Not confirmed yet',
    `We don't know yet whether ${what}. Please check again in a few minutes before you try again.`,
  );
