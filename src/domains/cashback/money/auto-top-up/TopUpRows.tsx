/*
 * Turns a wallet's top-ups into a titled group of rows that can be pressed. One array may mix two
 * shapes: scheduled top-ups carry `type` and `dayNumber`, low balance ones carry `threshold`. Both
 * the text of a row and the screen it opens depend on whether `type` is present, so adding `type`
 * to the low balance part of the query would break both.
 */
import { View } from 'react-native';
import { CbcScheduledTopupType } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { formatPenceToPounds } from '@/components/formatters';
import { Typography, useDynamicValue } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import { useTrackCashbackAutoTopupViewDetailsClicked } from '../analytics';
import { MoneyRoutes } from '../routeNames';
import type { GetCbcScheduledTopUpsQuery } from './autoTopUp.generated';
import { getDayNumberWithOrdinal, getDayOfWeek } from './days';

/**
 * Either list in the query result may be null, so null is stripped before `TopUp` takes the
 * element type with `[number]`.
 */
type ListOf<Name extends keyof GetCbcScheduledTopUpsQuery> = NonNullable<GetCbcScheduledTopUpsQuery[Name]>;
export type TopUp = ListOf<'scheduledTopUps'>[number] | ListOf<'lowBalanceTopUps'>[number];

function describe(topUp: TopUp) {
  const amount = formatPenceToPounds(topUp.amountInPence);
  if (!('type' in topUp)) {
    // With 25000 and a threshold of 5000, both in pence, the title is "£250.00 balance below
    // £50.00".
    const threshold = formatPenceToPounds(topUp.threshold);
    return { title: `${amount} balance below ${threshold}`, subtitle: 'Low balance top up' };
  }
  switch (topUp.type) {
    case CbcScheduledTopupType.Weekly:
      return { title: `${amount} every ${getDayOfWeek(topUp.dayNumber)}`, subtitle: 'Weekly top up' };
    case CbcScheduledTopupType.Monthly:
      return {
        title: `${amount} Monthly on ${getDayNumberWithOrdinal(topUp.dayNumber)}`,
        subtitle: 'Monthly top up',
      };
    default:
      // The meaning of `dayNumber` depends on the type, so for an unknown type the row shows only
      // the amount.
      return { title: amount, subtitle: 'Scheduled top up' };
  }
}

type Props = { testID: string; title: string; topUps: TopUp[]; walletId: string };

/** A list of top-ups with the same status. Each row opens the top-up's details. */
export function TopUpRows({ testID, title, topUps, walletId }: Props) {
  const { navigate } = useNavigation();
  const inactiveColor = useDynamicValue(colors.rose700, colorsDark.rose700);
  const track = useTrackCashbackAutoTopupViewDetailsClicked();
  // This must stay below the hooks. React needs the same hooks on every render, and the list can
  // change between empty and filled.
  if (topUps.length === 0) return null;
  const open = (topUp: TopUp) => {
    track({}, { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] });
    if ('type' in topUp) navigate(MoneyRoutes.ScheduledTopUpView, { walletId, scheduledTopUpId: topUp.id });
    else navigate(MoneyRoutes.LowBalanceTopUpView, { walletId, lowBalanceTopUpId: topUp.id });
  };
  // In each row, the props for a disabled top-up are spread after `describe`, so their subtitle
  // replaces the usual one while the title stays. For other statuses the spread value is `false`,
  // which adds nothing.
  return (
    <View testID={testID}>
      <Typography variant="h5" role="heading" gutterBottom>
        {title}
      </Typography>
      <BubbleKit.Container.Grouped>
        {topUps.map((topUp) => (
          <BubbleKit.Row.Navigate
            key={topUp.id}
            testID={`auto-top-up_${topUp.id}`}
            onPress={() => open(topUp)}
            {...describe(topUp)}
            {...(topUp.status === AUTO_TOP_UP_STATUS.DISABLED && {
              subtitle: 'This auto top up has been set to inactive.',
              subtitleStyle: { color: inactiveColor },
            })}
          />
        ))}
      </BubbleKit.Container.Grouped>
    </View>
  );
}
