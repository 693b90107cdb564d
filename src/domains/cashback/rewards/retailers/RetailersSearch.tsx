/*
 * Finds partners while the customer types. The whole list is loaded first and then filtered on the
 * device at each change of the text. The matches go to PartnerGrid as one section without a title,
 * and their number is announced to screen readers once typing has paused.
 */
import { useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useDebounce } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useAnnouncement } from '@/design-system/LiveText';
import { RewardsRoutes } from '../routeNames';
import { NothingFound, NothingSearched } from './EmptyState';
import { PartnerGrid } from './PartnerGrid';
import { search, type Partner } from './partners';
import { SearchInput } from './SearchInput';
import { usePlaceholders } from './usePlaceholders';
import { useRetailers } from './useRetailers';

/** Finds partners by name or category. */
export function RetailersSearch() {
  const { walletId } = useRouteParams(RewardsRoutes.RetailersSearch);
  const result = useRetailers(walletId);
  return (
    <NavigationContainer title="Search" scrollable={false} safeAreaViewHeaderOnly>
      <ResponseHandler data={result} title="Loading search">
        <SearchScreen partners={result.data?.cbcListRetailers ?? []} walletId={walletId} />
      </ResponseHandler>
    </NavigationContainer>
  );
}

function SearchScreen({ partners, walletId }: { partners: readonly Partner[]; walletId: string }) {
  const [text, setText] = useState('');
  const [hasPlaceholders, showPlaceholders] = usePlaceholders(false);
  const found = search(partners, text);
  // Differs from finding nothing: "[" isn't blank, but search has no letters or digits left to
  // look for, so the grid shows NothingFound.
  const isBlank = text.trim() === '';
  // The debounced text lags behind by a second, so both are equal only after a pause.
  const isSettled = useDebounce(text, 1000) === text;
  // 0 gives "No Retail Partners found", 1 gives "1 Retail Partner found", and 2 gives "2 Retail
  // Partners found".
  const count = `${found.length || 'No'} Retail Partner${found.length === 1 ? '' : 's'} found`;
  useAnnouncement(isBlank || !isSettled ? '' : count);
  return (
    <>
      <SearchInput
        text={text}
        loading={hasPlaceholders}
        onChangeText={(changed) => {
          setText(changed);
          if (changed.trim() !== '') showPlaceholders();
        }}
      />
      <PartnerGrid
        choice={text}
        sections={found.length > 0 ? [{ partners: found }] : []}
        placeholders={hasPlaceholders && !isBlank && 6}
        walletId={walletId}
        empty={isBlank ? <NothingSearched /> : <NothingFound />}
      />
    </>
  );
}
