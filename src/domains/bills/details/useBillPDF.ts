/*
 * Finds the address of a bill's document and prepares what the viewer and the share button need.
 * The invoice date gives the month and year for the query; its answer becomes the source, and the
 * viewer reports the downloaded file through onFile, which sets path. Sharing is possible only
 * after that last step. Viewing and sharing are tracked with the same bill context.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { captureException } from '@/core/crash';
import { shareFile } from '@/core/platform/share';
import { DEFAULT_MESSAGE } from '@/auth/login/loginErrorText';
import { useAccount } from '@/core/session/state/account';
import { withSession } from '@/core/session/tokens/ownServers';
import { InfoAlert } from '@/components/dialogs';
import { customerBillEntity, useTrackBillPdfShared, useTrackBillPdfViewed } from '../analytics';
import { useGetBillPdfUrlQuery } from './billPdf.generated';
import { getBillPDFData, type BillType } from './getBillPDFData';

const namespace = 'billing';

export type Bill = { billType: BillType; invoiceDateSeconds: number };

export function useBillPDF({ billType, invoiceDateSeconds }: Bill) {
  const { billTitle, billMonth, billYear, billPdfFilename, billEventTrackingData } = getBillPDFData(
    billType,
    invoiceDateSeconds,
  );
  // Goes past the cache on each visit, so an address from an earlier visit isn't used again.
  const address = useGetBillPdfUrlQuery({
    variables: { month: billMonth, year: billYear },
    fetchPolicy: 'network-only',
  });
  // Undefined while the query runs and null when there is no document; in both cases source stays
  // undefined.
  const url = address.data?.customerBilling?.pdfUrl;
  const { accountId } = useAccount();
  const [path, setPath] = useState<string>();

  const context = { contexts: [customerBillEntity(billEventTrackingData)] };
  const trackShared = useTrackBillPdfShared();
  const trackViewed = useTrackBillPdfViewed();
  // An effect event can read the current context without being a dependency, so the effect below
  // runs on mounting and not again when the context object is rebuilt by a render.
  const onViewed = useEffectEvent(() => trackViewed({}, context));
  useEffect(() => onViewed(), []);

  return {
    title: billTitle,
    address,
    source: url
      ? {
          ...withSession(url),
          // This request also renews an access token that has expired since.
          renew: async () => withSession((await address.refetch()).data?.customerBilling?.pdfUrl ?? url),
          // Each account has its own folder, so that a late download can't replace the next customer's file.
          name: `${accountId}/${billPdfFilename}`,
          namespace,
          onFile: setPath,
        }
      : undefined,
    path,
    // The event is sent before the share sheet opens, so it counts attempts, including those that
    // fail. A failure is reported and shown to the customer instead of being thrown to the button.
    async share() {
      if (!path) return;
      trackShared({}, context);
      try {
        await shareFile({ path, type: 'application/pdf' });
      } catch (error) {
        captureException(error, {
          tags: { namespace },
          contexts: { extra: { message: 'Unable to download/share pdf' } },
        });
        await InfoAlert(DEFAULT_MESSAGE);
      }
    },
  };
}
