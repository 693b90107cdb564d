/*
 * Shows what a customer without a kind of cover sees: a pitch, a picture, a button to the quote
 * and a link to read more. One private component holds the layout and both actions, and the
 * exported components fill it with the text, picture, quote route and web path of their product.
 * Only the boiler offer loads data, to put the current price in its first bullet. The others are
 * fixed content.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { RootNavigation } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { BulletsList } from '@/components/bullets';
import { openURL } from '@/components/calling';
import { Button, makeStyles, Typography } from '@/design-system/first';
import {
  BillCoverIllustration,
  BoilerCoverIllustration,
  HomeCoverIllustration,
  IncomeCoverIllustration,
} from '@/design-system/illustrations';
import type { IllustrationProps } from '@/design-system/illustrations/illustration';
import { InsuranceRoutes } from '../routeNames';
import { useInsuranceCatalogQuery } from './policies.generated';

/**
 * learnMorePath is joined straight to the website address, so the paths here start with a slash.
 * quoteRoute is opened by name alone, without parameters, so the quote screen receives no earlier
 * quote id from here.
 */
type Props = {
  title: string;
  subtitle: string;
  bullets: string[];
  /**
   * The component itself, not an element. It is renamed to Picture on arrival because JSX takes a
   * lower-case tag for a built-in element.
   */
  image: ComponentType<IllustrationProps>;
  /**
   * Spread into the picture as its height and width props, so the keys must keep these names.
   */
  imageDimensions: { height: number; width: number };
  quoteRoute: string;
  /** Path of a page on the public website. */
  learnMorePath: string;
};

/** Offers a kind of cover to customers without it. */
function InsuranceQuoteCTA({
  title,
  subtitle,
  bullets,
  image: Picture,
  imageDimensions,
  quoteRoute,
  learnMorePath,
}: Props) {
  const styles = useStyles();
  return (
    <View testID="no-policies" style={styles.column}>
      <Typography variant="h3" role="heading" textAlign="center">
        {title}
      </Typography>
      <Typography textAlign="center">{subtitle}</Typography>
      <Picture {...imageDimensions} style={styles.picture} />
      <BulletsList elements={bullets} />
      <Button testID="get-quote-button" onPress={() => RootNavigation.open(quoteRoute)}>
        Get a quote
      </Button>
      <Button
        testID="learn-more-button"
        mode="text"
        onPress={() => openURL(`${buildSettings.websiteUrl}${learnMorePath}`)}
      >
        Learn more
      </Button>
    </View>
  );
}

export function BoilerCTA() {
  // The price is undefined while the query loads, after it fails, and when the server sends null
  // for the catalogue or for boiler cover.
  const price = useInsuranceCatalogQuery().data?.insuranceProductCatalog?.boiler?.monthlyPremium;
  // The offer doesn't wait for the price: the first bullet has a wording without it and changes
  // once the price arrives. The premium is a string that is shown as sent, so it must bring its
  // own currency sign. A premium of "£9" would read "all covered for £9/month."
  return (
    <InsuranceQuoteCTA
      title="We look after so much more than just boilers"
      subtitle="Whether it's a midwinter breakdown or an invasion of uninvited 'guests', our Boiler & Home Cover is at the ready to get your home back in tip top shape."
      bullets={[
        price
          ? `Boiler breakdown or unwanted pests, all covered for ${price}/month.`
          : 'Boiler breakdown or unwanted pests, all covered.',
        'Call our claims team any time, 24/7, as many times as you need.',
      ]}
      image={BoilerCoverIllustration}
      imageDimensions={{ height: 198, width: 205 }}
      quoteRoute={InsuranceRoutes.BoilerInsuranceQuote}
      learnMorePath="/services/insurance/boiler-home-cover"
    />
  );
}

export const NoHomeInsurancePolicies = () => (
  <InsuranceQuoteCTA
    title="Protect what matters most with our 5-star cover"
    subtitle="We're spending more time at home these days so our Home Insurance is there to protect your buildings and contents from weather, fire, theft or other damage."
    bullets={[
      'We work with a panel of insurers to find the best price for you.',
      'QV customers save over £129 on average by switching to us.',
    ]}
    image={HomeCoverIllustration}
    imageDimensions={{ height: 174, width: 195 }}
    quoteRoute={InsuranceRoutes.HomeInsuranceQuote}
    learnMorePath="/services/insurance/qv-home-insurance"
  />
);

/**
 * The title is in braces because a plain JSX attribute would show the backslash and the n instead
 * of breaking the line.
 */
export const NoOstranaInsurancePolicies = () => (
  <InsuranceQuoteCTA
    title={'Peace of mind in \nunpredictable times'}
    subtitle="If you're unable to work through no fault of your own, Ostrana can safeguard your QV bill and keep the lights on up to £300 per month for up to six months."
    bullets={[
      'Trusted by 100k+ QV customers',
      'Up to £10,000 personal accident cover',
      'Hospitalisation cover - £25 per day for 30 days',
    ]}
    image={BillCoverIllustration}
    imageDimensions={{ height: 205, width: 240 }}
    quoteRoute={InsuranceRoutes.OstranaInsuranceQuote}
    learnMorePath="/services/insurance/ostrana-and-velmont"
  />
);

/**
 * Shares its "Learn more" page with the Ostrana offer, so a change of that path concerns both.
 */
export const NoVelmontInsurancePolicies = () => (
  <InsuranceQuoteCTA
    title="Support when you need it most"
    subtitle="If you're unable to work through no fault of your own, Velmont can replace some of your lost income up to £750 a month for up to six months until you're back on your feet again."
    bullets={[
      'Trusted by 100k+ QV customers',
      'Up to £10,000 personal accident cover',
      'Hospitalisation cover - £50 per day for 30 days',
    ]}
    image={IncomeCoverIllustration}
    imageDimensions={{ height: 178, width: 205 }}
    quoteRoute={InsuranceRoutes.VelmontInsuranceQuote}
    learnMorePath="/services/insurance/ostrana-and-velmont"
  />
);

/**
 * The column stretches its children, but the picture has a fixed width and would sit at the left
 * edge without its own alignment.
 */
const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(2), padding: spacing(2) },
  picture: { alignSelf: 'center' },
}));
