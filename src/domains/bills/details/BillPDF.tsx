/*
 * Shows one bill's document with a share button in the header. useBillPDF supplies the query for
 * the address, the source for the viewer and, once the viewer has reported a file, its path. The
 * page therefore waits twice: first for the address, then for the download.
 */
import { View } from 'react-native';
import { NavigationContainer } from '@/components/navigation-container';
import { PDFView } from '@/components/pdf';
import { ResponseHandler } from '@/components/response-handler';
import { IconButton, makeStyles } from '@/design-system/first';
import { DownloadMediumIcon } from '@/design-system/icons';
import { NoBill } from './NoBill';
import { useBillPDF, type Bill } from './useBillPDF';

export const TEST = { SCREEN: 'bills-details', SHARE: 'download-bill-pdf-button' };

/**
 * Used for both waits, so the text stays the same when the viewer takes over from the query.
 */
const LOADING_BILL_MESSAGE = "Loading your bill's details";

export function BillPDF(bill: Bill) {
  const styles = useStyles();
  // No path means no downloaded file yet, so the share button is dimmed and disabled until there
  // is one. ResponseHandler deals with the state of the query, and NoBill with an answer that
  // holds no address.
  const { title, address, source, path, share } = useBillPDF(bill);
  return (
    <NavigationContainer
      title={title}
      scrollable={false}
      safeAreaViewHeaderOnly
      headerRight={
        <View style={[styles.share, !path && styles.waiting]}>
          <IconButton
            testID={TEST.SHARE}
            icon={DownloadMediumIcon}
            label="Save or share this bill"
            disabled={!path}
            onPress={share}
          />
        </View>
      }
    >
      <View testID={TEST.SCREEN} style={styles.page}>
        <ResponseHandler data={address} title={LOADING_BILL_MESSAGE}>
          {source ? <PDFView {...source} loadingMessage={LOADING_BILL_MESSAGE} /> : <NoBill />}
        </ResponseHandler>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(() => ({
  page: { flex: 1 },
  // Less space around the button, so that the title fits on small phones.
  share: { margin: -10 },
  waiting: { opacity: 0.5 },
}));
