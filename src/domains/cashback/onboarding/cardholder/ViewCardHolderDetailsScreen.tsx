/*
 * Lists a cardholder's name, mobile number and email address, and lets the two contact rows open
 * their edit forms through the callbacks. It only displays the card it is given; loading and
 * navigation are left to the caller. A contact row adapts to whether its value exists, and the
 * marketing switch is added for a cardholder who isn't the main one.
 */
import { View } from 'react-native';
import { BubbleKit } from '@/components/bubble-kit';
import { formatPhoneNumber } from '@/components/formatters/formatPhoneNumber';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { AddMediumIcon, EditMediumIcon, WarningMediumContainedIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import type { CbcCardQuery } from '../../cards';
import { MarketingPreference } from './MarketingPreference';

/**
 * The contact rows have separate ids for a present and an absent value, so a test that finds a row
 * by its id also learns which state it is in.
 */
export const Test = {
  screen: 'cashback-cardholder-details-screen',
  name: 'cashback-cardholder-details-name',
  mobile: 'cashback-cardholder-details-mobile',
  noMobile: 'cashback-cardholder-details-no-mobile',
  email: 'cashback-cardholder-details-email',
  noEmail: 'cashback-cardholder-details-no-email',
};

type Props = {
  card: NonNullable<CbcCardQuery['card']>;
  onEditEmail: () => void;
  onEditMobile: () => void;
};

export function ViewCardHolderDetailsScreen({ card, onEditEmail, onEditMobile }: Props) {
  const styles = useStyles();
  const { firstName, lastName, mobile, email } = card.holderDetails;
  // A number that the formatter gives no result for is shown as stored. An empty or null number
  // skips the formatter and leaves the row in its missing state.
  return (
    <View testID={Test.screen} style={styles.page}>
      <BubbleKit.Container.Grouped>
        <BubbleKit.Row.Text
          testID={Test.name}
          title="Cardholder name"
          subtitle={`${firstName} ${lastName}`}
        />
        <ContactRow
          testID={mobile ? Test.mobile : Test.noMobile}
          title="Mobile number"
          value={mobile && (formatPhoneNumber(mobile) ?? mobile)}
          missing="Add your mobile number"
          onPress={onEditMobile}
        />
        <ContactRow
          testID={email ? Test.email : Test.noEmail}
          title="Email address"
          value={email}
          missing="Add your email address"
          onPress={onEditEmail}
        />
      </BubbleKit.Container.Grouped>
      {!card.isMainCardHolder && <MarketingPreference card={card} />}
    </View>
  );
}

type RowProps = {
  testID: string;
  title: string;
  /**
   * Undefined, null and an empty string all count as missing, since the row tests only for
   * truthiness.
   */
  value?: string | null;
  /** Shown if there is no value. */
  missing: string;
  onPress: () => void;
};

function ContactRow({ testID, title, value, missing, onPress }: RowProps) {
  const styles = useStyles();
  // The same test picks the icon and the warning below: a value gets the edit icon, no value gets
  // the add icon and the missing text. The press handler is the same in both cases.
  const Icon = value ? EditMediumIcon : AddMediumIcon;
  return (
    <BubbleKit.Row.Text
      testID={testID}
      title={title}
      subtitle={value}
      right={<Icon color={styles.icon.color} />}
      onPress={onPress}
    >
      {!value && (
        <View style={styles.missing}>
          <WarningMediumContainedIcon size={16} color={styles.warning.color} />
          <Typography variant="small" style={styles.warning}>
            {missing}
          </Typography>
        </View>
      )}
    </BubbleKit.Row.Text>
  );
}

const useStyles = makeDynamicStyles(({ colors: theme, spacing }) => ({
  page: { padding: spacing(2) },
  icon: { color: theme.accent },
  missing: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  warning: { color: DynamicValue(colors.gold700, colorsDark.gold700) },
}));
