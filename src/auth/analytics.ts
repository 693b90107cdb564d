import { entities, events, withData } from '@/core/analytics/events';

const SESSION = 'ro.zo.va.mirandel';

type SecureId = { secure_id_type: string };

export const authEvents = {
  ...events(SESSION, {
    login_page_viewed: '1-0-1',
    login_with_password_cta_clicked: '1-0-1',
    change_password_cta_clicked: '1-0-1',
    login_succeeded: '1-0-1',
    login_attempted: '1-0-1',
    login_failed: '1-0-1',
    secure_id_prompt_viewed: withData<SecureId>('1-0-1'),
    secure_id_cta_clicked: withData<SecureId>('1-0-1'),
    secure_id_setup_dismissed: withData<SecureId>('1-0-1'),
    secure_id_succeeded: withData<SecureId>('1-0-2'),
    secure_id_failed: withData<SecureId>('1-0-2'),
  }),
  ...entities(SESSION, {
    customer_navigation: withData<{ page_type?: string }>('1-0-2'),
    login_detail: '1-0-1',
  }),
};

export const {
  customerNavigationEntity,
  useTrackChangePasswordCtaClicked,
  useTrackLoginPageViewedOnce,
  useTrackLoginSucceeded,
  useTrackLoginWithPasswordCtaClicked,
  useTrackSecureIdCtaClicked,
  useTrackSecureIdFailed,
  useTrackSecureIdPromptViewedOnce,
  useTrackSecureIdSetupDismissed,
  useTrackSecureIdSucceeded,
} = authEvents;
