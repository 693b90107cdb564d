/*
 * Shows the spend limits from two sources. The account query yields a KYC status, which is looked
 * up in a table inside the app, while the contactless limits come from the server as numbers.
 * ResponseHandler receives both responses, and the rows read their data optionally because it may
 * not be there yet.
 */
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Box, Text } from '@/design-system/second';
import { ContactlessLimits } from './ContactlessLimits';
import { Limit } from './Limit';
import { useCbcLimitsQuery, useGetCbcAccountForSpendLimitsQuery } from './limits.generated';
import { getSpendLimitsFromKycStatus } from './spendLimits';

const options = { context: { withCastleToken: true } };

/** The wallet's limits for its balance, top-ups and payments. */
export function Balance() {
  const account = useGetCbcAccountForSpendLimitsQuery(options);
  // A passed identity check raises the limits.
  useRefreshOnFocus(account);
  // Not part of the refresh on focus above: coming back to the screen refreshes the account only.
  const contactless = useCbcLimitsQuery(options);
  // The status is undefined before the account has loaded, and the lookup then returns its
  // fallback with '-' for each amount. The JSX below reads `limits.name` on every render, even
  // while the data is loading, so `limits` must never be undefined.
  const limits = getSpendLimitsFromKycStatus(account.data?.account?.kycStatus);
  return (
    <NavigationContainer title="Top-up & Spend limits">
      <ResponseHandler data={[account, contactless]}>
        <Box flexGrow={1} p="$4">
          <Text mb="$4">
            Your wallet is issued with <Text bold>{limits.name}</Text> limits.
          </Text>
          <Limit label="Maximum balance:" value={limits.maxBalance} />
          <Limit label="Maximum single top-up:" value={limits.maxSingleTopup} />
          <Limit label="Maximum daily top-up total:" value={limits.maxDailyTopup} />
          <Limit label="Maximum monthly top-up total:" value={limits.maxMonthlyTopup} />
          <Limit label="Maximum single transaction amount:" value={limits.maxSingleTransaction} />
          <Limit label="Maximum daily ATM withdrawal:" value={limits.maxDailyATM} />
          <Limit label="Maximum monthly ATM withdrawal:" value={limits.maxMonthlyATM} />
          <ContactlessLimits limits={contactless.data?.limits} />
        </Box>
      </ResponseHandler>
    </NavigationContainer>
  );
}
