/*
 * Shows the app's navigation container inside sample phones: with a long title and an action, with
 * pull to refresh and rows that report their visibility, and as a first screen with nothing to go
 * back to.
 */
import { useState } from 'react';
import { IconButton, TextInput, Typography } from '@/design-system/first';
import { ShareIcon } from '@/design-system/icons';
import { InView, NavigationContainer } from '@/components/navigation-container';
import { Sample } from '../Sample';
import { SampleScreen } from '../SampleScreen';

const months = ['January', 'February', 'March', 'April', 'May', 'June', 'July', 'August', 'September'];

function Month({ name }: { name: string }) {
  // The history of what `InView` has reported for this month, oldest first.
  const [views, setViews] = useState<string[]>([]);
  // Each report adds a word, so a row that was seen, scrolled away and seen again reads `in, out,
  // in`.
  return (
    <InView style={{ padding: 16 }} onChange={(isVisible) => setViews([...views, isVisible ? 'in' : 'out'])}>
      <Typography variant="h4">{name}</Typography>
      <Typography>{views.join(', ')}</Typography>
    </InView>
  );
}

export function ComponentsFrame() {
  const [refreshing, setRefreshing] = useState(false);
  // Stands in for a request. The container shows what `refreshing` says, so the value must go back
  // to false for the refresh to end, here after 1.5 seconds.
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1500);
  };
  // The first two containers leave `onGoBack` out. The last one passes null explicitly, because
  // even its sample phone has a screen beneath to return to.
  return (
    <>
      <Sample title="A long title, and an action at the right">
        <SampleScreen height={240}>
          <NavigationContainer
            title="Top-up & spend limits of your card"
            headerRight={<IconButton icon={ShareIcon} label="Share" />}
          >
            <Typography style={{ padding: 16 }}>The body</Typography>
          </NavigationContainer>
        </SampleScreen>
      </Sample>
      <Sample title="Pull to refresh, and rows that know when they are seen">
        <SampleScreen>
          <NavigationContainer title="Bills" onRefresh={refresh} refreshing={refreshing}>
            {months.map((name) => (
              <Month key={name} name={name} />
            ))}
            <TextInput label="Your comment" style={{ padding: 16 }} />
          </NavigationContainer>
        </SampleScreen>
      </Sample>
      <Sample title="The first screen of a tab">
        <SampleScreen height={240}>
          <NavigationContainer title="Services" collapsed={false} onGoBack={null}>
            <Typography style={{ padding: 16 }}>The body</Typography>
          </NavigationContainer>
        </SampleScreen>
      </Sample>
    </>
  );
}
