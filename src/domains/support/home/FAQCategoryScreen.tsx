/*
 * Shows one FAQ category as accordions, one for a named subcategory, with the articles as rows
 * inside. Two queries feed it: the list of categories gives the title and the subcategories, and
 * the articles come from a request for the category's id. The two are joined here by the
 * subcategory's name, and ResponseHandler gets both results.
 */
import { View } from 'react-native';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { Accordion } from '@/components/accordion';
import { BubbleKit } from '@/components/bubble-kit';
import { EmptyPage } from '@/components/empty-page';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import { SupportRoutes } from '../routeNames';
import { useSupportArticleFaqCategoriesQuery, useSupportArticlesQuery } from './home.generated';

/**
 * The place in the list follows this prefix. Subcategories without a name are skipped but still
 * counted, so the names A, null, B give the suffixes 0 and 2.
 */
export const TEST_SECONDARY_CATEGORY_ACCORDION = 'SECONDARY_CATEGORY_ACCORDION';

/** The articles of a category, by subcategory. */
export function FAQCategoryScreen() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const { faqCategoryID } = useRouteParams(SupportRoutes.SupportFAQCategory);
  const categories = useSupportArticleFaqCategoriesQuery();
  // Articles bypass the cache, so opening the screen asks the server for them.
  const articles = useSupportArticlesQuery({ variables: { faqCategoryID }, fetchPolicy: 'no-cache' });

  // An id that isn't in the list gives undefined, which leads to the general title and the empty
  // page below.
  const category = categories.data?.digitalSupport?.supportArticleFAQCategories?.find(
    ({ id }) => id === faqCategoryID,
  );
  const parts = category?.faqCategories ?? [];
  // Not the name in the route's parameters, since a link can write any text there.
  const faqCategoryName = category?.name ?? 'Help & support';
  const all = articles.data?.digitalSupport?.supportArticles ?? [];
  // The comparison is exact, and an article whose subcategory is null or not among the parts
  // appears nowhere on this screen.
  const articlesOf = (part: string) =>
    all.filter(({ faqCategory }) => faqCategory?.faqCategory?.name === part);
  return (
    <NavigationContainer title={faqCategoryName}>
      <ResponseHandler data={[categories, articles]}>
        <View style={styles.column}>
          {parts.length === 0 && <EmptyPage>There are no articles here yet.</EmptyPage>}
          <BubbleKit.Container.Spaced>
            {parts.map(
              ({ name }, place) =>
                name && (
                  <Accordion key={name} title={name} testId={`${TEST_SECONDARY_CATEGORY_ACCORDION}-${place}`}>
                    {articlesOf(name).map(({ id, title }) => (
                      <BubbleKit.Row.Navigate
                        key={id}
                        title={title}
                        onPress={() =>
                          navigate(SupportRoutes.SupportArticle, {
                            articleId: id,
                            articleTitle: title,
                            faqCategoryID,
                            faqCategoryName,
                          })
                        }
                      />
                    ))}
                  </Accordion>
                ),
            )}
          </BubbleKit.Container.Spaced>
        </View>
      </ResponseHandler>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { flexGrow: 1, padding: spacing(2) } }));
