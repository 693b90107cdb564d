/*
 * Draws the details of one card: its face, rows that reveal or copy the number and the security
 * code, and a row that copies the expiry date. It keeps no state of its own: `secrets` comes from
 * the surrounding visit and says which secret is revealed. A press calls `reveal` or `copy` on it,
 * and the new `revealed` value then decides both what the face shows and what each row offers. The
 * PIN isn't shown here but on a screen of its own, and virtual cards have no row for it.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { copyText } from '@/core/platform/clipboard';
import { BubbleKit } from '@/components/bubble-kit';
import { makeStyles } from '@/design-system/first';
import { CopyIcon, EyeMediumIcon } from '@/design-system/icons';
import { CASHBACK_CARD_TYPE } from '../../shared/constants';
import type { CbcCardQuery } from '../card.generated';
import { useIconStyle } from '../overview/useIconStyle';
import { CardsRoutes } from '../routeNames';
import { SecretCard } from './SecretCard';
import { formatExpiry } from './formats';
import { Secret } from './Secret';
import type { Secrets } from './SecretVisit';

/**
 * The copy rows have no test ID, so tests find them by their titles.
 */
export const TEST = {
  SCREEN: 'cashback-card-details-screen',
  VIEW_PAN_BUTTON: 'cashback-card-details-view-pan-button',
  VIEW_SECURITY_CODE_BUTTON: 'cashback-card-details-view-security-code-button',
  VIEW_PIN_BUTTON: 'cashback-card-details-view-pin-button',
};

/** The secrets on the card's face. Only one of them is shown at a time. */
const rows = [
  { kind: 'PAN', view: 'View card number', copy: 'Copy card number', testID: TEST.VIEW_PAN_BUTTON },
  {
    kind: 'CVV',
    view: 'View security code',
    copy: 'Copy security code',
    testID: TEST.VIEW_SECURITY_CODE_BUTTON,
  },
] as const;

/**
 * The card can't be null here, because the caller renders this screen only for a loaded, active
 * card. `walletId` is needed just to open the PIN screen.
 */
type Props = {
  card: NonNullable<CbcCardQuery['card']>;
  walletId: string;
  secrets: Secrets;
};

export function ViewCardDetailsScreen({ card, walletId, secrets }: Props) {
  const styles = useStyles();
  const iconStyle = useIconStyle();
  const { navigate } = useNavigation();
  // A card without an expiry date gives an empty text here. Otherwise the slash is shown but not
  // copied: 07/27 goes to the clipboard as 0727.
  const expiry = formatExpiry(card.expiryDate);
  // Gives false unless this kind is revealed, so `Secret` is mounted only while its value is
  // wanted, and revealing one kind unmounts the other.
  const show = (kind: 'PAN' | 'CVV') => secrets.revealed === kind && <Secret kind={kind} secrets={secrets} />;
  return (
    <View testID={TEST.SCREEN} style={styles.page}>
      <SecretCard
        last4Digits={card.last4Digits}
        expiryDate={expiry}
        number={show('PAN')}
        securityCode={show('CVV')}
      />
      <View>
        <BubbleKit.Container.Grouped>
          {rows.map(({ kind, view, copy, testID }) =>
            secrets.revealed === kind ? (
              <BubbleKit.Row.Text
                key={kind}
                icon={CopyIcon}
                iconStyle={iconStyle}
                title={copy}
                onPress={() => secrets.copy(kind)}
              />
            ) : (
              <BubbleKit.Row.Text
                key={kind}
                testID={testID}
                icon={EyeMediumIcon}
                iconStyle={iconStyle}
                title={view}
                onPress={() => secrets.reveal(kind)}
              />
            ),
          )}
          <BubbleKit.Row.Text
            icon={CopyIcon}
            iconStyle={iconStyle}
            title="Copy expiry date"
            subtitle={expiry}
            onPress={() => void copyText(expiry.replace('/', ''))}
          />
        </BubbleKit.Container.Grouped>
        {card.type !== CASHBACK_CARD_TYPE.VIRTUAL && (
          <BubbleKit.Container.Grouped>
            <BubbleKit.Row.Text
              testID={TEST.VIEW_PIN_BUTTON}
              icon={EyeMediumIcon}
              iconStyle={iconStyle}
              title="View PIN"
              onPress={() => navigate(CardsRoutes.ViewPin, { cardId: card.id, walletId, isAsked: true })}
            />
          </BubbleKit.Container.Grouped>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({ page: { gap: theme.spacing(2), padding: theme.spacing(2) } }));
