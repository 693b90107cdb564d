/*
 * Lays out the referral screen: a picture, a heading, a text, the customer's link, and the actions
 * to share it and read the terms. The data and the actions come from useReferral, so the component
 * keeps no state of its own. ResponseHandler fills the place of the link with a loader, a failure
 * or a refusal, depending on the query's result, while everything around it stays usable. The
 * heading and the text have fixed wording for when the promotion gives none.
 */
import { View } from 'react-native';
import { BubbleCard } from '@/components/bubble-kit';
import { ColorfulHeading, ResponsiveImage } from '@/components/display';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Button, makeStyles, TextLink } from '@/design-system/first';
import { ShareIcon } from '@/design-system/icons';
import { ReferIllustration } from '@/design-system/illustrations';
import { Text } from '@/design-system/second';
import { LinkFailure, LinkLoader, LinkRefusal, ReferralLink } from './ReferralLink';
import { useReferral } from './useReferral';

/**
 * The tests look for these strings literally, so a change here needs one there.
 */
export const TEST = { SHARE_BUTTON: 'share-your-link-button', SHARE: 'share-your-link-view' };

const SIZES = { 0: { width: 150, height: 150 }, 641: { width: 230, height: 230 } };

export function ReferAFriend() {
  const styles = useStyles();
  // A finished query can still leave link undefined, when the API gives neither a link nor a code.
  // ResponseHandler then has no child to show, and the share button stays disabled.
  const { result, link, pageTitle, pageText, copyLink, shareLink, openTerms } = useReferral();
  return (
    <NavigationContainer title="Referrals" contentStyle={styles.page}>
      <BubbleCard alignItems="center" gap="$4" px="$4" py="$6">
        <ResponsiveImage source={ReferIllustration} sizes={SIZES} />
        {/* In larger type, its longest word would break. */}
        <ColorfulHeading size="h3" textAlign="center" maxFontSizeMultiplier={1.5}>
          {pageTitle ?? 'Recommending QV is a win win'}
        </ColorfulHeading>
        <Text textAlign="center">
          {pageText ??
            "For each homeowner friend that switches two services to us, we'll give you £50 off your bill. Your friend will also get £50 - it's a win-win!"}
        </Text>
        <ResponseHandler
          data={result}
          loadingComponent={LinkLoader}
          noConnectionComponent={LinkFailure}
          awaitingAuthComponent={LinkRefusal}
          errorComponent={LinkFailure}
        >
          {link && <ReferralLink link={link} onPress={copyLink} />}
        </ResponseHandler>
      </BubbleCard>
      <View testID={TEST.SHARE} style={styles.actions}>
        <Button testID={TEST.SHARE_BUTTON} icon={ShareIcon} disabled={!link} onPress={shareLink}>
          Share your link
        </Button>
        <TextLink textAlign="center" style={styles.terms} onPress={openTerms}>
          Terms and conditions
        </TextLink>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { padding: spacing(2) },
  actions: { gap: spacing(1.5), paddingVertical: spacing(1) },
  terms: { alignSelf: 'center', padding: spacing(1.5) },
}));
