/*
 * Shows a fixed list of help articles in a card, and opens the pressed one in the support domain
 * by its ID.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { GroupedListContainer } from '@/components/list-kit';
import { NavigateRow } from '@/components/rows';
import { makeDynamicStyles, surfaces } from '@/design-system/first';
import { SupportRoutes } from '@/domains/support/routeNames';
import { BillText } from '../BillText';
import { WHEN_WILL_MY_BILL_BE_READY_ARTICLE_ID } from '../useBillingHelp';

export const TEST = { CARD: 'billing-faqs' };

/**
 * The rows appear in this order. The IDs are also the React keys, so an article can't be listed
 * twice. The titles are written here and not loaded, so they don't follow a change of an article's
 * title.
 */
const articles = [
  { articleId: WHEN_WILL_MY_BILL_BE_READY_ARTICLE_ID, title: 'When will my bill be ready?' },
  { articleId: '6csYubuDcH8H3rUnKZvUim', title: 'Why is my bill different to my quote?' },
  { articleId: '2UedLioDU8zYlEn2aeLnab', title: 'A guide to understanding your QV bill' },
  { articleId: '28JDj8C7dKMdb2UXI3hIEn', title: 'How to make a bill payment' },
  { articleId: 'eaXhtavWE1Duf1GfWLDZP', title: 'Where can I get a copy of my bill?' },
  { articleId: '73zPhBtoWp7G3wqtZEWbzL', title: 'How do I add or change a Direct Debit?' },
];

export function BillingFAQs() {
  const styles = useStyles();
  // These rows go straight to the support route, while BillNotReady and NoBills open their
  // articles through useBillingHelp.
  const { navigate } = useNavigation();
  return (
    <View testID={TEST.CARD} style={styles.card}>
      <BillText variant="h5" role="heading" style={styles.title}>
        Billing FAQs
      </BillText>
      <GroupedListContainer mb="$0">
        {articles.map(({ articleId, title }) => (
          <NavigateRow key={articleId} onPress={() => navigate(SupportRoutes.SupportArticle, { articleId })}>
            <BillText>{title}</BillText>
          </NavigateRow>
        ))}
      </GroupedListContainer>
    </View>
  );
}

/**
 * Only the title has horizontal padding, so the rows reach the edges of the card. The hidden
 * overflow then clips them to its round corners.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  card: {
    marginTop: spacing(4),
    paddingTop: spacing(2),
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: surfaces.card,
  },
  title: { paddingHorizontal: spacing(2), marginBottom: spacing(0.5) },
}));
