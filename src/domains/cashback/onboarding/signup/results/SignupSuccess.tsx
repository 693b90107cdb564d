/*
 * Tells the customer that their order has arrived, and what to do once the card is in the post.
 * The same page serves a fresh order and one from an earlier visit. `isProcessing` changes only
 * the sentence about the delivery time, and the page view is tracked in both cases.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ResponsiveImage } from '@/components/display';
import { column } from '@/design-system/column';
import { makeStyles, Typography } from '@/design-system/first';
import { CashbackCardMediumIcon, ShopIcon, TopUpIcon } from '@/design-system/icons';
import { CardsInThePostIllustration } from '@/design-system/illustrations';
import { colors } from '@/design-system/tokens';
import { useTrackCashbackNewServiceSuccessPageViewed } from '../../analytics';

export const TEST = { SCREEN: 'signup-success' };

const SIZES = { 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } };

/**
 * The titles are also the React keys of the list below, so they have to differ from each other.
 */
const steps = [
  {
    icon: CashbackCardMediumIcon,
    title: 'Activate',
    text: 'When your card arrives activate it here in the mobile app.',
  },
  {
    icon: TopUpIcon,
    title: 'Top up',
    text: 'Make a one-off top up from your debit card, or set up schedule top-ups.',
  },
  {
    icon: ShopIcon,
    title: 'Go shopping!',
    text: 'Shop with your Cashback Card and earn cashback with every transaction.',
  },
];

type Props = {
  /** The cards were ordered on an earlier visit. */
  isProcessing?: boolean;
};

export function SignupSuccess({ isProcessing = false }: Props) {
  const styles = useStyles();
  const track = useTrackCashbackNewServiceSuccessPageViewed();
  // An effect event may be left out of the dependencies of an effect. The list below can thus stay
  // empty, and the view is tracked when the page mounts, not again when `track` or a prop changes.
  const trackView = useEffectEvent(() => track());
  useEffect(() => trackView(), []);
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView testID={TEST.SCREEN} contentContainerStyle={styles.page}>
        <ResponsiveImage source={CardsInThePostIllustration} sizes={SIZES} />
        <Typography variant="h3" role="heading" textAlign="center">
          We've received your order
        </Typography>
        <Typography textAlign="center">
          {isProcessing
            ? 'You should receive your Cashback Card in the post 3-5 working days after ordering your card.'
            : 'You should receive your Cashback Card in the post within the next 3-5 working days.'}
        </Typography>
        <View style={styles.steps}>
          <Typography variant="h4" role="heading" textAlign="center">
            When your card arrives
          </Typography>
          {steps.map(({ icon: Icon, title, text }) => (
            <View key={title} style={styles.step}>
              <Icon size={32} color={styles.icon.color} />
              <Typography variant="bodyHighlight">{title}</Typography>
              <Typography textAlign="center">{text}</Typography>
            </View>
          ))}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` lets short content fill the screen and sit in its centre, while longer content still
 * scrolls. In `page`, the padding comes after `...column`, so it wins over a padding from there.
 * `icon` holds just a colour, which the steps pass on as a prop because the icons take it that
 * way.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.colors.surface },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.spacing(2),
    ...column,
    padding: theme.spacing(2),
  },
  steps: {
    gap: theme.spacing(3),
    width: '100%',
    padding: theme.spacing(2),
    borderWidth: 2,
    borderRadius: theme.roundness,
    borderColor: colors.pink300,
  },
  step: { alignItems: 'center', gap: theme.spacing(0.5) },
  icon: { color: theme.colors.accent },
}));
