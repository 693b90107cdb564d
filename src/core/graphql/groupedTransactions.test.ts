/*
 * Writes pages of transactions into the app's own cache and reads the merged list back, so that
 * the merge is tested together with the cache's settings. Writes pass an offset and a limit, while
 * reads name only the wallet, so the pages of one wallet must end up in one list. The tests share
 * the cache, which is emptied before each of them.
 */
import { gql } from '@apollo/client';
import { cache } from './cache';

type Transaction = { __typename: 'Transaction'; id: string };
/**
 * Only the test's own list has the date on the transaction. In a response it stands on the day.
 */
type Listed = Transaction & { date: string };
type Day = { date: string; transactions: Transaction[] };

const query = gql`
  query List($options: Options) {
    days: cbcListGroupedTransactions(options: $options) {
      date
      transactions {
        id
      }
    }
  }
`;

/**
 * The padding makes dates sort as text: "2026-01-09" comes before "2026-01-10", but "9" would come
 * after "10".
 */
const dayOf = (number: number) => `2026-01-${String(number).padStart(2, '0')}`;

/** Writes one page into the cache as the API returns it: transactions in order, grouped by day. */
function receive(listed: Listed[], offset: number, limit: number, walletId = '1') {
  // A page may end in the middle of a day, whose other transactions then come with the next page
  // under the same date.
  const page = listed.slice(offset, offset + limit);
  const days = [...new Set(page.map(({ date }) => date))].map((date) => ({
    __typename: 'Day',
    date,
    transactions: page
      .filter((transaction) => transaction.date === date)
      .map(({ id, __typename }) => ({ id, __typename })),
  }));
  cache.writeQuery({ query, variables: { options: { offset, limit, walletId } }, data: { days } });
  return page;
}

/**
 * `readQuery` gives null while nothing is cached, which counts here as an empty list.
 */
const held = (walletId = '1') =>
  cache.readQuery<{ days: Day[] }>({ query, variables: { options: { walletId } } })?.days ?? [];
const idsHeld = () => held().flatMap(({ transactions }) => transactions.map(({ id }) => id));

/** Random numbers that repeat for the same seed, so that a failure can be reproduced. */
function randomNumbers(seed: number) {
  // The seed must not be 0, or the state would stay 0. Products stay below 2^53 and therefore
  // exact. Seed 1 gives the state 48271 first, so `random(60)` returns 31.
  let state = seed;
  return (below: number) => {
    state = (state * 48271) % 2147483647;
    return state % below;
  };
}

beforeEach(() => cache.reset());

it('keeps each transaction once, whatever pages are fetched in whatever order', () => {
  for (let seed = 1; seed <= 30; seed += 1) {
    // `beforeEach` runs once for the whole test, so each seed has to empty the cache itself.
    cache.restore({});
    const random = randomNumbers(seed);
    let listed: Listed[] = [];
    let today = 1;
    // The expected result: each transaction that a page has brought, with the date from the latest
    // such page.
    const received: Record<string, string> = {};
    const arrive = (count: number) => {
      for (let index = 0; index < count; index += 1) {
        if (today < 28 && random(4) === 0) today += 1;
        // The list never gets shorter, so its length is an unused id.
        listed = [{ __typename: 'Transaction', id: String(listed.length), date: dayOf(today) }, ...listed];
      }
    };
    arrive(random(60));
    for (let step = 0; step < 30; step += 1) {
      if (random(3) === 0) arrive(random(8));
      if (random(6) === 0 && listed.length > 0) {
        // A pending payment is settled on a later day.
        const settled = listed[random(listed.length)]!;
        // The id stays the same while the date and place change, so a cached copy under the old
        // day has to go.
        listed = [{ ...settled, date: dayOf(today) }, ...listed.filter(({ id }) => id !== settled.id)];
      }
      // Either a reload of the first page or the next page after what is held. Arrivals in between
      // shift the list, so pages can overlap. The limit is 1 to 12.
      const offset = random(2) === 0 ? 0 : idsHeld().length;
      for (const { id, date } of receive(listed, offset, 1 + random(12))) received[id] = date;

      const days = held();
      const dates = days.map(({ date }) => date);
      // The seed stands on both sides so that a failure prints it. A date that appears twice makes
      // the lists differ in length.
      expect({ seed, dates }).toEqual({ seed, dates: [...new Set(dates)].toSorted().toReversed() });
      const found = days.flatMap(({ date, transactions }) => transactions.map(({ id }) => [id, date]));
      // Counted separately, since `Object.fromEntries` below would hide an id that appears twice.
      expect({ seed, count: found.length }).toEqual({ seed, count: Object.keys(received).length });
      expect({ seed, found: Object.fromEntries(found) }).toEqual({ seed, found: received });
    }
  }
});

it('keeps the API’s order when new transactions shift the pages', () => {
  const listed = Array.from({ length: 30 }, (_, index): Listed => ({
    __typename: 'Transaction',
    id: String(index),
    date: dayOf(20 - Math.floor(index / 8)),
  }));
  // Ids 0 to 7 share day 20, 8 to 15 day 19, 16 to 23 day 18 and the rest day 17. This page has 3
  // to 12, as if 0 to 2 hadn't arrived yet.
  receive(listed.slice(3), 0, 10);
  // Brings 10 to 19, so 10 to 12 come again. Day 19 keeps 8 and 9, and 10 to 15 go in where the
  // overlap began.
  receive(listed, 10, 10);
  receive(listed, 0, 10);
  // Day 18 has no overlap with this page, so 20 to 23 go after the 16 to 19 it holds.
  receive(listed, 20, 10);
  expect(idsHeld()).toEqual(listed.map(({ id }) => id));
});

it('keeps wallets apart', () => {
  // Both pages are first pages that aren't full. In a shared list the second would remove the
  // transaction of the first.
  receive([{ __typename: 'Transaction', id: 'a', date: dayOf(1) }], 0, 10, '1');
  receive([{ __typename: 'Transaction', id: 'b', date: dayOf(1) }], 0, 10, '2');
  expect(held('1')).toMatchObject([{ transactions: [{ id: 'a' }] }]);
  expect(held('2')).toMatchObject([{ transactions: [{ id: 'b' }] }]);
});

it('stays quick with 20,000 transactions', () => {
  const listed = Array.from({ length: 20_000 }, (_, index): Listed => ({
    __typename: 'Transaction',
    id: String(index),
    date: new Date(Date.UTC(2026, 0, 1) - Math.floor(index / 10) * 86_400_000).toISOString(),
  }));
  // Fills 1,990 days of ten transactions. The last page brings ten other days, so the merge can
  // keep the cached ones as they are.
  receive(listed, 0, 19_900);
  // The processor's time, since a busy machine lets the test wait.
  const start = process.cpuUsage();
  receive(listed, 19_900, 100);
  // About 50 ms, in microseconds.
  expect(process.cpuUsage(start).user).toBeLessThan(1_000_000);
  expect(idsHeld()).toHaveLength(20_000);
});

describe('a day that two pages share', () => {
  // The merge adds up `amount` and `cashbackAmount` and checks `status`, so the query has to load
  // all three.
  const full = gql`
    query Full($options: Options) {
      days: cbcListGroupedTransactions(options: $options) {
        date
        totalSpend
        cashbackEarned
        transactions {
          id
          amount
          status
          cashbackAmount
        }
      }
    }
  `;
  const payment = (id: string, amount: number, status = 'SETTLED') => ({
    __typename: 'Transaction',
    id,
    amount,
    status,
    cashbackAmount: 10,
  });
  // These totals count declined payments too, so an expected total without them can only come from
  // the merge.
  const day = (date: string, ...transactions: ReturnType<typeof payment>[]) => ({
    __typename: 'Day',
    date,
    totalSpend: 0 - transactions.reduce((sum, { amount }) => sum + amount, 0),
    cashbackEarned: 10 * transactions.length,
    transactions,
  });
  // The limit of 2 counts transactions, not days: a first page with a single one is the wallet's
  // whole list.
  const arrive = (offset: number, ...days: ReturnType<typeof day>[] | [null]) =>
    cache.writeQuery({
      query: full,
      variables: { options: { offset, limit: 2, walletId: '1' } },
      data: { days: days[0] === null ? null : days },
    });
  const shown = () =>
    cache.readQuery<{ days: ReturnType<typeof day>[] }>({
      query: full,
      variables: { options: { walletId: '1' } },
    })?.days;

  it('has the totals of both pages, without declined payments', () => {
    arrive(0, day(dayOf(3), payment('a', -100)), day(dayOf(2), payment('b', -200)));
    // Day 2 arrives with a total of 1200. Merged, it has 200 + 400 = 600, without the declined
    // 800.
    arrive(2, day(dayOf(2), payment('c', -400), payment('d', -800, 'DECLINED')));
    expect(shown()).toMatchObject([
      { totalSpend: 100, cashbackEarned: 10 },
      { totalSpend: 600, cashbackEarned: 20, transactions: [{ id: 'b' }, { id: 'c' }, { id: 'd' }] },
    ]);
  });

  it('drops a reservation once its payment has arrived', () => {
    arrive(0, day(dayOf(3), payment('reserved', -100, 'PENDING')), day(dayOf(2), payment('b', -200)));
    // The page is full and ends on day 2, so it is complete for day 3 only, where the reservation
    // is missing.
    arrive(0, day(dayOf(3), payment('paid', -110)), day(dayOf(2), payment('b', -200)));
    expect(shown()).toMatchObject([{ totalSpend: 110, transactions: [{ id: 'paid' }] }, { totalSpend: 200 }]);
  });

  it('drops the reservation of an earlier day too, if the payment is the wallet’s only one', () => {
    arrive(0, day(dayOf(2), payment('reserved', -100, 'PENDING')));
    // One transaction is below the limit of 2, so days before day 4 are dropped as well.
    arrive(0, day(dayOf(4), payment('paid', -110)));
    expect(shown()).toMatchObject([{ date: dayOf(4), transactions: [{ id: 'paid' }] }]);
  });

  it('becomes null with the list of a closed wallet', () => {
    arrive(0, null);
    // Null differs from undefined, which `shown` returns when nothing is cached.
    expect(shown()).toBeNull();
  });
});
