import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { makeStyles, TextLink, Typography } from '@/design-system/first';
import { EmptyIllustration, FavouritesIllustration, ShopsIllustration } from '@/design-system/illustrations';
import { RewardsRoutes } from '../routeNames';

type Props = {
  picture: ComponentType<{ width: number; height: number }>;
  title?: string;
  children: string;
  /** A link below the text. */
  link?: ReactNode;
};

/** Shown if there are no partners in the list. */
function EmptyState({ picture: Picture, title, children, link }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.area}>
      <Picture width={200} height={150} />
      {title && (
        <Typography variant="h4" role="heading" textAlign="center" style={styles.title}>
          {title}
        </Typography>
      )}
      <Typography textAlign="center" style={styles.text}>
        {children}
      </Typography>
      {link}
    </View>
  );
}

export const NoFavourites = () => (
  <EmptyState picture={FavouritesIllustration} title="No favourites yet!">
    Tap the heart button on any Retail Partner to add a favourite.
  </EmptyState>
);

export const NoNewPartners = () => (
  <EmptyState picture={EmptyIllustration} title="Check back soon!">
    We're working hard to bring you more of the best brands.
  </EmptyState>
);

export const NothingSearched = () => (
  <EmptyState picture={ShopsIllustration}>Where would you like to shop?</EmptyState>
);

export function NothingFound() {
  const { navigate } = useNavigation();
  return (
    <EmptyState
      picture={EmptyIllustration}
      title="No Retail Partners found"
      link={
        <TextLink variant="bodyHighlight" onPress={() => navigate(RewardsRoutes.RetailersModal)}>
          Find out more
        </TextLink>
      }
    >
      But remember, you'll still earn 1% cashback if you shop there with your Cashback Card.
    </EmptyState>
  );
}

const useStyles = makeStyles((theme) => ({
  area: {
    alignItems: 'center',
    gap: theme.spacing(1),
    padding: theme.spacing(3),
    paddingTop: theme.spacing(6),
  },
  title: { marginTop: theme.spacing(2) },
  text: { maxWidth: 300 },
}));
