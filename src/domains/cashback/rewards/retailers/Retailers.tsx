/*
 * Shows the partners of a wallet's cashback programme, narrowed down by a category. The outer
 * component loads the partners; the inner one keeps the chosen category and derives the categories
 * and sections from the partners on the device, so a change of category sends no request from
 * here. Everything that scrolls is handed to PartnerGrid, including the search link, the row of
 * categories and the banner.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { now } from '@/core/platform/clock';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useIDVerificationRedirect } from '../../onboarding';
import { SettingsButton } from '../../wallet';
import { useCashbackReatilersOnePercent } from '../rewardsPreferences';
import { RewardsRoutes } from '../routeNames';
import { CategoriesScrollView } from './CategoriesScrollView';
import { NoFavourites, NoNewPartners } from './EmptyState';
import { OnePercentBanner } from './OnePercentBanner';
import { PartnerGrid } from './PartnerGrid';
import { ALL, FAVOURITES, getCategories, getSections, NEW, type Partner } from './partners';
import { SearchLink } from './SearchInput';
import { usePlaceholders } from './usePlaceholders';
import { useRetailers } from './useRetailers';

export const TEST = { SCREEN: 'cashback-retailers-screen' };

/** The retail partners, at which the card earns more cashback. */
export function Retailers() {
  const { walletId } = useRouteParams(RewardsRoutes.Retailers);
  const result = useRetailers(walletId);
  useIDVerificationRedirect();
  // The container must not scroll, because the grid scrolls by itself and renders only the rows
  // near its visible part.
  return (
    <NavigationContainer
      title="Retail Partners"
      headerRight={<SettingsButton walletId={walletId} />}
      scrollable={false}
      safeAreaViewHeaderOnly
    >
      <ResponseHandler data={result} title="Loading retailers">
        <Directory partners={result.data?.cbcListRetailers ?? []} walletId={walletId} />
      </ResponseHandler>
    </NavigationContainer>
  );
}

function Directory({ partners, walletId }: { partners: readonly Partner[]; walletId: string }) {
  const { navigate } = useNavigation();
  const [category, setCategory] = useState(ALL);
  const [hasPlaceholders, showPlaceholders] = usePlaceholders(true);
  const [bannerClosedAt, setBannerClosedAt] = useCashbackReatilersOnePercent();
  const categories = useMemo(() => getCategories(partners), [partners]);
  // For new partners, the ages are measured at the moment of this call. They stay as they are
  // until the partners or the category change.
  const sections = useMemo(() => getSections(partners, category), [partners, category]);
  const isOwnChoice = category === NEW || category === FAVOURITES;

  const choose = (chosen: string) => {
    // A press on the selected category would otherwise bring up the placeholders for the same
    // partners.
    if (chosen === category) return;
    setCategory(chosen);
    // The sections above still belong to the previous category, so those of the chosen one are
    // worked out here. If it has no partners, there is nothing to hold a place for.
    if (getSections(partners, chosen).length > 0) showPlaceholders();
  };
  // There are as many outlines as partners, so sections with 2, 4 and 1 partners give 7.
  return (
    <View testID={TEST.SCREEN} style={{ flex: 1 }}>
      <PartnerGrid
        choice={category}
        sections={sections}
        placeholders={hasPlaceholders && sections.reduce((sum, one) => sum + one.partners.length, 0)}
        walletId={walletId}
        header={
          <SearchLink
            onPress={() => {
              // Without partners there is nothing to search, so the press does nothing.
              if (partners.length > 0) navigate(RewardsRoutes.RetailersSearch, { walletId });
            }}
          />
        }
        stickyHeader={
          <CategoriesScrollView categories={categories} selected={category} onCategorySelected={choose} />
        }
        empty={category === FAVOURITES ? <NoFavourites /> : category === NEW ? <NoNewPartners /> : undefined}
        footer={
          bannerClosedAt || isOwnChoice ? undefined : (
            <OnePercentBanner onDismiss={() => setBannerClosedAt(new Date(now()))} />
          )
        }
      />
    </View>
  );
}
