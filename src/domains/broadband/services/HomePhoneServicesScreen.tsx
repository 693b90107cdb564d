/*
 * Lists the customer's home phone services, or shows an offer if there are none. The query's
 * services pass through a filter that picks the ones to list, and `ResponseHandler` gets the
 * query's state along with the content to show.
 */
import { View } from 'react-native';
import { useFixedLineGetMyServicesQuery } from '@/core/graphql/services.generated';
import { BubbleKit } from '@/components/bubble-kit';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import { SERVICE_FILTER_HOME_PHONE } from './fixedLine';
import { NoHomePhone } from './NoServices';

export function HomePhoneServicesScreen() {
  const styles = useStyles();
  const result = useFixedLineGetMyServicesQuery();
  useRefreshOnFocus(result);
  // Before the data arrives, the filter is called with undefined and must still return an array,
  // since `length` is read in the same render. An empty array alone therefore doesn't prove that
  // the customer has no home phone.
  const services = SERVICE_FILTER_HOME_PHONE(result.data?.fixed_line_get_my_services.services);
  return (
    <NavigationContainer title="Home Phone">
      <ResponseHandler data={result} title="Loading your home phone">
        {services.length === 0 ? (
          <NoHomePhone />
        ) : (
          <View style={styles.column}>
            <BubbleKit.Container.Spaced title="Your home phone services">
              {services.map(({ id, product_name: title, reference }) => (
                <BubbleKit.Row.Navigate
                  key={id}
                  testID={`SERVICE-${id}`}
                  title={title}
                  subtitle={`Reference: ${reference}`}
                />
              ))}
            </BubbleKit.Container.Spaced>
          </View>
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { padding: spacing(2) } }));
