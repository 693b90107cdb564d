import { ConfirmAlert } from '@/components/dialogs';

export const LOGOUT_ALERT_TITLE = 'Are you sure?';

/** Makes a log-out button ask for confirmation first. */
export const logoutProps = <Props extends { onPress: () => void }>(props: Props) => ({
  ...props,
  onPress: () =>
    ConfirmAlert(LOGOUT_ALERT_TITLE, 'Please confirm you want to leave the app.', 'Logout').then(
      props.onPress,
      () => {},
    ),
});
