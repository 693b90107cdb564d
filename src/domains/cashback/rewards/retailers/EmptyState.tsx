/*
 * Provides the messages for retailer lists with nothing to show, each a shared empty page with its
 * own words.
 */
import { useNavigation } from '@/core/navigation';
import { EmptyPage } from '@/components/empty-page';
import { TextLink } from '@/design-system/first';
import { FavouritesIllustration, ShopsIllustration } from '@/design-system/illustrations';
import { RewardsRoutes } from '../routeNames';

export const NoFavourites = () => (
  <EmptyPage picture={FavouritesIllustration} title="No favourites yet!">
    Tap the heart button on any Retail Partner to add a favourite.
  </EmptyPage>
);

export const NoNewPartners = () => (
  <EmptyPage title="Check back soon!">We're working hard to bring you more of the best brands.</EmptyPage>
);

/**
 * Has no title, because nothing has been searched for yet and so nothing has failed.
 */
export const NothingSearched = () => (
  <EmptyPage picture={ShopsIllustration}>Where would you like to shop?</EmptyPage>
);

/**
 * Unlike the other messages, this one offers a link, so it needs a body in which to call the
 * navigation hook. The link opens the same route as the one in `OnePercentBanner`.
 */
export function NothingFound() {
  const { navigate } = useNavigation();
  return (
    <EmptyPage
      title="No Retail Partners found"
      action={
        <TextLink variant="bodyHighlight" onPress={() => navigate(RewardsRoutes.RetailersModal)}>
          Find out more
        </TextLink>
      }
    >
      But remember, you'll still earn 1% cashback if you shop there with your Cashback Card.
    </EmptyPage>
  );
}
