/*
 * Puts the search field above three sections: suggestions or search results, the FAQ categories,
 * and the contact options. The search field reports its text to the query state here, and that
 * state decides which of the two article lists is shown. Both lists open an article through the
 * same callback, which passes on where the article was found.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { FadeIn, Sections } from '@/components/display';
import { isFirstLoad } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { useTrackSupportHomepageViewed } from '../analytics';
import { ContactOptions } from '../contact/ContactOptions';
import { useContactChannels } from '../contact/useContactChannels';
import { useContactScreens } from '../contact/useContactScreens';
import { useMessenger } from '../contact/useMessenger';
import { SupportRoutes } from '../routeNames';
import { FAQCategories, useFaqCategories } from './FAQCategories';
import type { OpenArticle } from './openArticle';
import { HelpSearchInput } from './HelpSearchInput';
import { SearchResults } from './SearchResults';
import { SuggestedArticles, useSuggestedArticles } from './SuggestedArticles';

export const TEST = { SCREEN: 'helpAndSupport' };

/** The first screen of the help: the search, the categories and the contact options. */
export function HelpAndSupportScreen() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  // Holds the text that was last sent by the search field, not what is being typed. Empty means
  // that no search is active.
  const [query, setQuery] = useState('');
  // isReady is taken out because it decides whether the contact section has content, and isn't a
  // property for ContactOptions.
  const { isReady, ...channels } = useContactChannels();
  // Where two of these objects share a key, the later one wins, so their order matters.
  const contact = { ...channels, ...useContactScreens(), ...useMessenger('HOME') };
  const trackViewed = useTrackSupportHomepageViewed();
  const reportView = useEffectEvent(() => trackViewed());
  // The empty list reports one view per mount; renders caused by a search or by loaded data don't
  // count as views.
  useEffect(() => reportView(), []);

  // These queries belong to the screen and not to the sections, so a cancelled search brings back
  // the suggestions without a new request.
  const suggestions = useSuggestedArticles();
  const categories = useFaqCategories();

  const openArticle: OpenArticle = ({ id, title }, source) =>
    navigate(SupportRoutes.SupportArticle, { articleId: id, articleTitle: title, source });
  return (
    <NavigationContainer title="Help & support" collapsed={false}>
      <View testID={TEST.SCREEN} style={styles.column}>
        <HelpSearchInput sendSearchText={setQuery} />
        <Sections
          sections={[
            query === ''
              ? {
                  name: 'suggestions',
                  isLoading: isFirstLoad(suggestions),
                  content: (
                    <FadeIn>
                      <SuggestedArticles result={suggestions} onSupportArticlePress={openArticle} />
                    </FadeIn>
                  ),
                }
              : {
                  name: 'results',
                  content: (
                    <FadeIn>
                      <SearchResults searchText={query} onSupportArticlePress={openArticle} />
                    </FadeIn>
                  ),
                },
            {
              name: 'categories',
              isLoading: isFirstLoad(categories),
              content: <FAQCategories result={categories} />,
            },
            {
              name: 'contact',
              content: isReady && <ContactOptions title="Still need help?" {...contact} />,
            },
          ]}
        />
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing(2), padding: spacing(2) } }));
