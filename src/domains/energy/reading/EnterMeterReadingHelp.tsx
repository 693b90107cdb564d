/*
 * Lists help articles that suit the meter, each row opening its article by id in the energy help
 * screen.
 */
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { makeStyles, Typography } from '@/design-system/first';
import { View } from 'react-native';
import type { EnergyMRMeter } from '../meters/meterRules';
import { EnergyRoutes } from '../routeNames';

/**
 * The ids are passed on to the article screen and also serve as row keys, so no article may be in
 * two groups that can be shown together.
 */
const articles = {
  smart: [
    { articleTitle: 'How do I read my smart meter?', articleId: 'xuET4akpKUrt6urCWs5Ns' },
    { articleTitle: "My smart meter display isn't working properly", articleId: '1YE2SjuU8qPzhylz1NHVzN' },
  ],
  nonSmart: [{ articleTitle: 'How do I read my non-smart meter?', articleId: 'rYawS8KGjhgjlkRrg7Zrl' }],
  economy7: [
    { articleTitle: 'How to read two rate meters (Economy 7)', articleId: '1SqndTVAENeT4XMpVD6Nn5' },
  ],
};

export function EnterMeterReadingHelp({ meter }: { meter: EnergyMRMeter }) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  // The two choices are independent. A smart meter with two registers gets 2 + 1 = 3 rows, and a
  // non-smart one with a single register gets 1. A meter whose isSmart is missing counts as
  // non-smart.
  const rows = [
    ...(meter.isSmart ? articles.smart : articles.nonSmart),
    ...(meter.registers.length > 1 ? articles.economy7 : []),
  ];
  return (
    <View style={styles.section}>
      <Typography variant="h4" role="heading">
        Need help with your energy?
      </Typography>
      <BubbleKit.Container.Grouped>
        {rows.map(({ articleTitle, articleId }) => (
          <BubbleKit.Row.Navigate
            key={articleId}
            title={articleTitle}
            onPress={() => navigate(EnergyRoutes.HelpArticle, { articleId })}
          />
        ))}
      </BubbleKit.Container.Grouped>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing(2) },
}));
