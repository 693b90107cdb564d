/*
 * Chooses which cover to suggest, from the policies the customer has and the products that are on
 * sale. The actions are constants that hold the texts, picture and web address of a card, and
 * getSuggestedActions returns them in the order in which they are shown.
 */
import type { ComponentType } from 'react';
import { buildSettings } from '@/core/buildSettings';
import { BoilerCoverIllustration, HomeCoverIllustration } from '@/design-system/illustrations';
import type { IllustrationProps } from '@/design-system/illustrations/illustration';

export type SuggestedAction = {
  title: string;
  description: string;
  icon: ComponentType<IllustrationProps>;
  /** A page of the account web app, which opens in the phone's browser. */
  url: string;
};

const homeInsurance: SuggestedAction = {
  title: 'Get Home Insurance',
  description: 'Protect your home and what matters most with our 5-star rated cover.',
  icon: HomeCoverIllustration,
  url: `${buildSettings.accountWebUrl}/insurance/home-insurance/quote`,
};
/**
 * Leads to the same quote page as homeInsurance. Only the title differs, which also keeps the two
 * apart as keys.
 */
const additionalHomeInsurance: SuggestedAction = { ...homeInsurance, title: 'Insure an additional property' };
const boilerCover: SuggestedAction = {
  title: 'Get Boiler & Home Cover',
  description: 'Our 5-star rated cover includes emergency repairs on all of your home essentials.',
  icon: BoilerCoverIllustration,
  url: `${buildSettings.accountWebUrl}/insurance/boiler-insurance/quote`,
};

type Known = {
  hasHomeInsurancePolicy: boolean;
  hasBoilerInsurancePolicy: boolean;
  canBuyHome: boolean;
  canBuyBoiler: boolean;
};

export function getSuggestedActions({
  hasHomeInsurancePolicy: hasHome,
  hasBoilerInsurancePolicy: hasBoiler,
  canBuyHome,
  canBuyBoiler,
}: Known): SuggestedAction[] {
  // With both kinds of cover, only another property is left to insure, so the list has one card or
  // none.
  if (hasHome && hasBoiler) return canBuyHome ? [additionalHomeInsurance] : [];
  if (hasBoiler) return [homeInsurance];
  if (!canBuyHome || !canBuyBoiler) return [];
  // Here the customer has no boiler policy and both products are on sale. A home policy puts
  // boiler cover first and the additional property second; without one, home insurance comes
  // first.
  return hasHome ? [boilerCover, additionalHomeInsurance] : [homeInsurance, boilerCover];
}
