/*
 * Shows how `ResponseHandler` and its relatives look while loading, after a failure, without a
 * connection and while waiting for a code, first as whole screens and then inside cards. The
 * responses are fixed objects, so each state stays put.
 */
import { Card, Loader, Typography } from '@/design-system/first';
import { NavigationContainer } from '@/components/navigation-container';
import { AwaitingAuthorization, ConnectionError, ResponseHandler } from '@/components/response-handler';
import { Sample } from '../Sample';
import { SampleScreen } from '../SampleScreen';

/**
 * Neither data nor an error: there is no answer yet.
 */
const loading = { networkStatus: 1, data: undefined };
/**
 * An error with no data to fall back on.
 */
const failed = { networkStatus: 8, data: undefined, error: new Error('No') };
/**
 * An error next to data from before, which is the case of an answer that could not be renewed.
 */
const failedAgain = { networkStatus: 8, data: { balance: 1240 }, error: new Error('No') };
const tryAgain = () => {};

export function ComponentsResponses() {
  // In the last sample the handlers stand in an array, and `map` puts each one in a card under the
  // handler's own key, so those keys must stay unique. `loadingComponent` takes the component
  // itself, not an element. Only the handler with data has children; their £12.40 is written by
  // hand to agree with the balance of 1240, so changing one means changing the other.
  return (
    <>
      <Sample title="Loading">
        <SampleScreen height={320}>
          <NavigationContainer title="Bills">
            <ResponseHandler data={loading} title="Loading your bills" />
          </NavigationContainer>
        </SampleScreen>
      </Sample>
      <Sample title="Failed">
        <SampleScreen>
          <NavigationContainer title="Bills">
            <ResponseHandler data={failed} />
          </NavigationContainer>
        </SampleScreen>
      </Sample>
      <Sample title="Without a connection">
        <SampleScreen height={600}>
          <NavigationContainer title="Bills">
            <ConnectionError onTryAgain={tryAgain} />
          </NavigationContainer>
        </SampleScreen>
      </Sample>
      <Sample title="Waiting for a one-time code">
        <SampleScreen height={320}>
          <NavigationContainer title="Bills">
            <AwaitingAuthorization onRetry={tryAgain} />
          </NavigationContainer>
        </SampleScreen>
      </Sample>
      <Sample title="Inside cards: loading, its own loader, failed, and an answer that could not be renewed">
        <SampleScreen height={900}>
          <NavigationContainer title="Insights" contentStyle={{ padding: 16, gap: 16 }}>
            {[
              <ResponseHandler key="page" data={loading} />,
              <ResponseHandler key="own" data={loading} loadingComponent={Loader} />,
              <ResponseHandler key="failed" data={failed} />,
              <ResponseHandler key="again" data={failedAgain}>
                <Typography variant="h3">£12.40</Typography>
              </ResponseHandler>,
            ].map((handler) => (
              <Card key={handler.key}>
                <Typography gutterBottom>Average monthly cashback</Typography>
                {handler}
              </Card>
            ))}
          </NavigationContainer>
        </SampleScreen>
      </Sample>
    </>
  );
}
