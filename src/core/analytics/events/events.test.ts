/*
 * Checks what `events` and `entities` build from a table of names and versions: the tuples and
 * objects that they return, the events that the hooks send, and the calls that the compiler
 * refuses. The tests share the `Bills` table, and only the hook test sends anything to the
 * sandbox.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { testSandbox } from '@tests/support/sandbox';
import { entities, events, withData } from '.';

const sandbox = testSandbox();

const VENDOR = 'ro.zo.va.customer-billing';
/**
 * Covers an event without data, one with a required and an optional property, and an entity.
 */
const Bills = {
  ...events(VENDOR, {
    bill_pdf_viewed: '1-0-2',
    bill_payment_started: withData<{ due_balance: number; note?: string }>('1-0-0'),
  }),
  ...entities(VENDOR, { customer_bill: withData<{ month: number }>('1-0-0') }),
};

it('builds events and entities with their schemas', () => {
  // The extra `name` loses to the entity's own, while `colour` is kept.
  const bill = Bills.customerBillEntity({ month: 7 }, { name: 'other', colour: 'red' });
  const schema = 'iglu:ro.zo.va.customer-billing/customer_bill/jsonschema/1-0-0';
  expect(bill).toEqual({ name: 'customer_bill', data: { month: 7 }, snowplow: { schema }, colour: 'red' });

  // The compiler lets the additional `snowplow` through because it comes in a variable, not a
  // literal. The schema from the table must still win.
  const options = { contexts: [bill], snowplow: { schema: 'another' } };
  expect(Bills.billPdfViewedEvent({}, options)).toEqual([
    'bill_pdf_viewed',
    {},
    {
      contexts: [bill],
      snowplow: { schema: 'iglu:ro.zo.va.customer-billing/bill_pdf_viewed/jsonschema/1-0-2' },
    },
  ]);
});

it('sends an event from its hook, each time or once', async () => {
  const { result } = renderHook(() => ({
    trackViewed: Bills.useTrackBillPdfViewed(),
    trackStarted: Bills.useTrackBillPaymentStartedOnce(),
  }));
  // Two rounds make four calls, but the "once" hook sends only in the first: 1 + 2 = 3 events.
  for (let time = 0; time < 2; time += 1) {
    result.current.trackStarted({ due_balance: 1250 });
    result.current.trackViewed();
  }
  const log = () => sandbox.log.list().filter(({ service }) => service === 'analytics');
  await waitFor(() => expect(log()).toHaveLength(3));
  expect(log().map(({ name }) => name)).toEqual([
    'bill_payment_started',
    'bill_pdf_viewed',
    'bill_pdf_viewed',
  ]);
  expect(log()[0]!.body).toMatchObject({ data: { due_balance: 1250 } });
});

it("checks each event's properties at compile time", () => {
  const { billPaymentStartedEvent: started, billPdfViewedEvent: viewed, customerBillEntity: bill } = Bills;
  started({ due_balance: 1 }, { contexts: [bill({ month: 1 })] });
  viewed();
  viewed(undefined, { contexts: [] });
  // @ts-expect-error a property is missing
  started({});
  // @ts-expect-error all properties are missing
  started();
  // @ts-expect-error a property has the wrong type
  started({ due_balance: '1' });
  // @ts-expect-error a property is unknown
  started({ due_balance: 1, balance: 1 });
  // @ts-expect-error the event has no properties
  viewed({ month: 1 });
  // @ts-expect-error a property is unknown
  bill({ month: 1, day: 1 });
  // @ts-expect-error there is no such event
  expect(Bills.useTrackBillPdfSeen).toBeUndefined();
  // @ts-expect-error the version has points
  events(VENDOR, { bill_pdf_viewed: '1.0.2' });
});
