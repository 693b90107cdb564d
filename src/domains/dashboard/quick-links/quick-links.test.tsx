/*
 * Presses each quick link and checks the route it opens, the one event it sends and the screen
 * beneath.
 */
import { testApp } from '@tests/support/app';

const app = testApp();

// Bills and payments open in another tab, so going back from them ends at Settings and not at the
// Dashboard.
test.each([
  ['bills', 'List', 'Settings'],
  ['payments', 'BillPayments', 'Settings'],
  ['moving home', 'MovingHome', 'Dashboard'],
  ['refer a friend', 'ReferAFriend', 'Dashboard'],
])('the link to %s opens %s, with the first screen of its tab beneath', async (category, route, beneath) => {
  await app.open();
  await app.press(`quick-link-${category.replaceAll(' ', '-')}`);
  expect(app.route()).toBe(route);
  expect(await app.events('quick_link_clicked')).toEqual([
    expect.objectContaining({
      schema: 'iglu:ro.zo.va.vorn.quick-links/quick_link_clicked/jsonschema/1-0-1',
      data: { category },
    }),
  ]);
  await app.goBack();
  expect(app.route()).toBe(beneath);
});
