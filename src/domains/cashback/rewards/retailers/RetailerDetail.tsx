/*
 * Loads one partner by the id in the route and shows its page. The query's result drives the whole
 * screen: ResponseHandler receives all of it, and the partner inside decides between the details
 * and an error. An answer without a partner is treated as a failure as well, and the callback
 * given to useQueryFailure leads to the error screen. The wallet's id isn't shown here, but is
 * passed along so that the error screen can lead back to the right list.
 */
import { View } from 'react-native';
import { openAddress, useNavigation, useRouteParams } from '@/core/navigation';
import { useIsUpToDate } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import {
  Accordion,
  AccordionItem,
  Button,
  DynamicValue,
  makeDynamicStyles,
  Typography,
} from '@/design-system/first';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { useQueryFailure } from '../../shared/useQueryFailure';
import { DataError } from '../CardResponse';
import { RewardsRoutes } from '../routeNames';
import { ErrorType } from './RetailerError';
import { RetailerLogo } from './RetailerLogo';
import { useGetRetailerQuery, type GetRetailerQuery } from './retailers.generated';

export const TEST = {
  SCREEN: 'cashback-retailer-detail-screen',
  LOGO: 'cashback-retailer-detail-logo',
  DESCRIPTION: 'cashback-retailer-detail-description',
  CASHBACK_RATE: 'cashback-retailer-detail-cashback-rate',
  WEB_LINK: 'cashback-retailer-detail-web-link',
  EXCLUSIONS: 'cashback-retailer-detail-exclusions',
};

/** The page of a retail partner. */
export function RetailerDetail() {
  const { retailerId, walletId } = useRouteParams(RewardsRoutes.RetailerDetail);
  const { navigate } = useNavigation();
  const result = useGetRetailerQuery({ variables: { id: retailerId }, context: { withCastleToken: true } });
  // Undefined until data has arrived, and null if the answer holds no partner. Both are falsy, so
  // the checks below look at result.data to tell them apart.
  const retailer = result.data?.cbcGetRetailer;
  // The partner may have joined since the last visit.
  const isUpToDate = useIsUpToDate(...(retailer ? [] : [result]));
  // To the query, a null partner is a success, so it has to be reported as missing here. It counts
  // once data is present and isUpToDate holds; otherwise a null kept from an earlier visit would
  // lead to the error screen although the partner has joined since.
  useQueryFailure(result, {
    isMissing: isUpToDate && result.data !== undefined && !retailer,
    extra: { retailerId, walletId },
    tell: () => navigate(RewardsRoutes.RetailerError, { type: ErrorType.UNABLE_TO_LOAD_RETAILER, walletId }),
  });
  return (
    <NavigationContainer title={retailer?.name ?? ''}>
      <ResponseHandler data={result} title="Loading retailer">
        {retailer ? <Details {...retailer} /> : <DataError />}
      </ResponseHandler>
    </NavigationContainer>
  );
}

/**
 * The query's type allows null. Without it, Details can only be given a partner that was checked
 * before.
 */
type Retailer = NonNullable<GetRetailerQuery['cbcGetRetailer']>;

/**
 * A description, website or exclusions that are null leave out their whole block, including its
 * test id. The percentage is a string and is shown as it comes: "2" gives "2%".
 */
function Details({ logo, description, percentage, website, exclusions }: Retailer) {
  const styles = useStyles();
  return (
    <View testID={TEST.SCREEN} style={styles.page}>
      <View style={styles.card}>
        <View style={styles.about}>
          <RetailerLogo testID={TEST.LOGO} logo={logo} iconSize={88} style={styles.logo} />
          {description && (
            <Typography testID={TEST.DESCRIPTION} textAlign="center" style={styles.description}>
              {description}
            </Typography>
          )}
        </View>
        <View testID={TEST.CASHBACK_RATE} style={styles.rate}>
          <Typography variant="h3" textAlign="center" style={styles.white}>
            {percentage}%
          </Typography>
        </View>
      </View>
      {website && (
        <Button testID={TEST.WEB_LINK} mode="outlined" onPress={() => void openAddress(website)}>
          Visit retailer website
        </Button>
      )}
      {exclusions && (
        <View testID={TEST.EXCLUSIONS}>
          <Accordion>
            <AccordionItem id="exclusions" title="Exclusions">
              <Typography>{exclusions}</Typography>
            </AccordionItem>
          </Accordion>
        </View>
      )}
    </View>
  );
}

/**
 * The area around the logo is white in dark mode too, so the description has a fixed dark colour
 * in place of the theme's text colour, which could become unreadable there.
 */
const useStyles = makeDynamicStyles((theme) => ({
  page: { gap: theme.spacing(2), padding: theme.spacing(2) },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: theme.roundness,
    borderColor: DynamicValue(colors.grey100, colorsDark.grey300),
  },
  // Logos need a white background.
  about: {
    alignItems: 'center',
    gap: theme.spacing(2),
    padding: theme.spacing(3),
    backgroundColor: colorsCommon.brandWhite,
  },
  logo: { width: 200, height: 100 },
  description: { color: colorsCommon.brandMidnight },
  rate: { padding: theme.spacing(2), backgroundColor: theme.colors.primary },
  white: { color: colorsCommon.brandWhite },
}));
