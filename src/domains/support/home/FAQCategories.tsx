/*
 * Lists the FAQ categories as rows, and a press on a row opens the screen of that category. The
 * query lives in a hook apart from the component, so the caller holds the result and can use its
 * loading state for the layout, while the component draws what it gets. Loader, rows and error are
 * decided separately: rows that are already there stay visible during a new request, and the
 * loader appears only when there are none.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { RowLoader } from '@/components/rows';
import { Button, Typography } from '@/design-system/first';
import {
  AccountUserIcon,
  BereavementIcon,
  BillIcon,
  BroadbandMediumIcon,
  CashbackCardMediumIcon,
  ElectricityMediumIcon,
  EmergencyIcon,
  ExtraHelpIcon,
  HelpMediumContainedIcon,
  InsuranceMediumIcon,
  MobileMediumIcon,
  MovingHomeIcon,
} from '@/design-system/icons';
import { useTrackFaqCategoryClicked } from '../analytics';
import { SupportRoutes } from '../routeNames';
import { useSupportArticleFaqCategoriesQuery } from './home.generated';

const faqCategoryIcons = {
  account: AccountUserIcon,
  cashback_card: CashbackCardMediumIcon,
  mobile: MobileMediumIcon,
  emergencies_and_outages: EmergencyIcon,
  billing_and_payments: BillIcon,
  energy: ElectricityMediumIcon,
  insurance: InsuranceMediumIcon,
  broadband_and_landline: BroadbandMediumIcon,
  moving_home: MovingHomeIcon,
  bereavement: BereavementIcon,
  extra_help: ExtraHelpIcon,
  default: HelpMediumContainedIcon,
};

/**
 * The own-property check matters for ids such as “toString”, which a plain lookup would find on
 * the object's prototype. An id without an entry gets the default icon.
 */
const iconOf = (id: string) =>
  Object.hasOwn(faqCategoryIcons, id)
    ? faqCategoryIcons[id as keyof typeof faqCategoryIcons]
    : faqCategoryIcons.default;

/**
 * With this option a retry sets loading to true again, which hides the error and its button until
 * the answer is there.
 */
export const useFaqCategories = () =>
  useSupportArticleFaqCategoriesQuery({ notifyOnNetworkStatusChange: true });

export function FAQCategories({ result }: { result: ReturnType<typeof useFaqCategories> }) {
  const { navigate } = useNavigation();
  const trackClicked = useTrackFaqCategoryClicked();
  const { data, loading, error, refetch } = result;
  const categories = data?.digitalSupport?.supportArticleFAQCategories ?? [];
  // Returns the handler instead of navigating, since it is called for the rows during rendering.
  const open = (id: string, name: string) => () => {
    navigate(SupportRoutes.SupportFAQCategory, { faqCategoryID: id, faqCategoryName: name });
    trackClicked({ category: name });
  };
  return (
    <View>
      <BubbleKit.Container.Grouped title="Browse our FAQs">
        {loading && categories.length === 0 && <RowLoader />}
        {categories.map(({ id, name }) => (
          <BubbleKit.Row.Navigate
            key={id}
            title={name ?? ''}
            icon={iconOf(id)}
            onPress={open(id, name ?? '')}
          />
        ))}
      </BubbleKit.Container.Grouped>
      {error && !loading && (
        <>
          <Typography role="alert" gutterBottom>
            We couldn’t load our FAQs.
          </Typography>
          <Button mode="outlined" onPress={() => void refetch().catch(() => {})}>
            Try again
          </Button>
        </>
      )}
    </View>
  );
}
