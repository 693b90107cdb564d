import { getMonthString, monthCount, ukDay } from '@/components/formatters';

export const BillType = { Bex: 'bex', Exstream: 'exstream' } as const;
export type BillType = (typeof BillType)[keyof typeof BillType];

/** The title and file name of a bill's document, and the month by which the API finds it. */
export function getBillPDFData(billType: BillType, invoiceDateSeconds: number) {
  const { month, year } = ukDay(invoiceDateSeconds);
  const monthName = getMonthString(invoiceDateSeconds);
  return {
    billTitle: `${monthName}'s bill`,
    billMonth: month,
    billYear: year,
    billPdfFilename: `${monthName}${year}_QVBill.pdf`,
    billEventTrackingData: {
      month,
      year,
      age_in_months: monthCount() - monthCount(invoiceDateSeconds),
      bill_type: billType,
    },
  };
}
