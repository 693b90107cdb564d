/*
 * Shows one document of a policy as a PDF and lets the customer save or share it. The route
 * supplies the address and the title. PDFView loads the document and reports the file's path
 * through onFile, and that path enables the header button, which passes the file to shareFile.
 * Without an address the screen shows a placeholder page instead, and no PDF is loaded.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { captureException } from '@/core/crash';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { now } from '@/core/platform/clock';
import { shareFile } from '@/core/platform/share';
import { useAccount } from '@/core/session/state/account';
import { InfoAlert } from '@/components/dialogs';
import { NavigationContainer } from '@/components/navigation-container';
import { PDFView } from '@/components/pdf';
import { IconButton, makeStyles, Typography } from '@/design-system/first';
import { CloseMediumIcon, DownloadMediumIcon } from '@/design-system/icons';
import { ComingSoonIllustration } from '@/design-system/illustrations';
import { InsuranceRoutes } from '../routeNames';

const namespace = 'insurance';

/** A document of a policy. Its address opens it for anybody, so customers can share only the file. */
export function PolicyDocumentScreen() {
  const styles = useStyles();
  const { goBack } = useNavigation();
  const { accountId } = useAccount();
  const { documentUrl, documentName } = useRouteParams(InsuranceRoutes.PolicyDocument);
  const [path, setPath] = useState<string>();
  // The clock is passed as a function, so React reads it once, on the first render. The file name
  // built from it therefore stays the same through later renders, such as the one that setPath
  // causes.
  const [opened] = useState(now);
  // An empty address counts as missing too: useOpenDocument sends '' for a document whose url is
  // null. This return has to stay below the hooks, which must run in the same order on every
  // render.
  if (!documentUrl) return <NoDocument />;

  const share = async () => {
    try {
      // The path is set by now, because the button stays disabled until onFile has reported one.
      await shareFile({ path: path!, type: 'application/pdf' });
    } catch (error) {
      captureException(error, { tags: { namespace } });
      await InfoAlert('We couldn’t save or share this document. Please try again later.');
    }
  };
  return (
    <NavigationContainer
      title={documentName}
      scrollable={false}
      headerLeft={
        <IconButton
          testID="policy-document-share"
          icon={DownloadMediumIcon}
          label="Save or share this document"
          disabled={!path}
          onPress={() => void share()}
        />
      }
      headerRight={<IconButton icon={CloseMediumIcon} label="Close" onPress={goBack} />}
    >
      <View testID="policy-document" style={styles.page}>
        <PDFView
          url={documentUrl}
          name={`${accountId}/qv-docs-${opened}.pdf`}
          namespace={namespace}
          loadingMessage="Loading your policy document..."
          onFile={setPath}
        />
      </View>
    </NavigationContainer>
  );
}

/**
 * Has no button for sharing, since there is no file to share.
 */
function NoDocument() {
  const styles = useStyles();
  return (
    <NavigationContainer title="No Document Found">
      <View style={styles.middle}>
        <ComingSoonIllustration width={266} height={266} />
        <Typography textAlign="center">Sorry, we’re still working on getting your document ready.</Typography>
        <Typography textAlign="center">Please check again later.</Typography>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(2),
  },
}));
