/*
 * Shows a sheet that says where a contact detail is changed, with its title and text chosen by
 * `about`. Whether it is open is up to the caller, who sets `about` to open it and clears it to
 * close it. The buttons only call back: opening the settings doesn't dismiss the sheet by itself.
 */
import { View } from 'react-native';
import { ActionSheet } from '@/components/action-sheet';
import { Button, IconButton, makeStyles, Typography } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';

export const TEST = {
  screen: 'mobile-information-screen',
  dismiss: 'mobile-information-dismiss',
  settings: 'mobile-information-settings',
};

/**
 * The keys are the values that `about` accepts, so a new entry extends the type of the prop too.
 */
const contacts = {
  email: {
    title: 'Email address',
    text: 'You can update your email address in the Account Settings section of the app.',
  },
  mobile: {
    title: 'Mobile number',
    text: 'You can update your mobile number in the Account Settings section of the app.',
  },
};

type Props = { about?: keyof typeof contacts; onDismiss: () => void; onOpenSettings: () => void };

/** Tells the main cardholder that their details are changed in the account settings. */
export function ContactExplanation({ about, onDismiss, onOpenSettings }: Props) {
  const styles = useStyles();
  // No topic means no sheet, which is why `visible` can be constant below. `useStyles` has to stay
  // above this return, as hooks must run on every render.
  if (!about) return null;
  const { title, text } = contacts[about];
  return (
    <ActionSheet visible label={title} onDismiss={onDismiss}>
      <View testID={TEST.screen} style={styles.sheet}>
        <View style={styles.header}>
          <Typography variant="h4" role="heading" textAlign="center" style={styles.title}>
            {title}
          </Typography>
          <IconButton testID={TEST.dismiss} icon={CloseMediumIcon} label="Close" onPress={onDismiss} />
        </View>
        <Typography textAlign="center">{text}</Typography>
        <Button testID={TEST.settings} onPress={onOpenSettings}>
          View account settings
        </Button>
      </View>
    </ActionSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  sheet: { gap: spacing(3), padding: spacing(2) },
  header: { flexDirection: 'row', alignItems: 'center' },
  // Makes up for the width of the close icon, so that the title is centred.
  title: { flex: 1, marginLeft: 44 },
}));
