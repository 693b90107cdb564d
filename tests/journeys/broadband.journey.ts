/*
 * Takes a broadband order from its confirmation to a live line, and walks through the router
 * questions up to a call. The first journey doesn't wait for the order to progress: it changes the
 * service in the sandbox's world and reloads the app. The second depends on the order of its
 * answers, since each one decides which question comes next.
 */
import { customerServices } from '../../sandbox/services/data';
import { journey } from './support';

journey('A customer tracks a broadband order until broadband is live', async (app) => {
  await app.logIn('Tom Hughes');
  await app.tap('navigation-tab-Services');
  await app.text('Broadband').click();
  await app.see('Order confirmed');
  await app.text(/^Your engineer will arrive/).click();
  await app.text('Change appointment').click();
  await app.see(/two working days/);

  const { world } = app.sandbox;
  const tom = world.customers.find(({ firstName }) => firstName === 'Tom')!;
  const line = customerServices(world, tom).services.find(({ name }) => name === 'BROADBAND')!;
  // The service is changed in place, so the sandbox's next answer already contains the live line.
  // The reload below makes the app ask for it.
  Object.assign(line, { status: 'LIVE', liveSince: world.now() });
  await app.page.reload();
  await app.tap('navigation-tab-Services');
  await app.text('Broadband').click();
  await app.text('Full Fibre 500 Broadband').click();
  await app.page.frameLocator('iframe').getByText('live and well').waitFor();
});

journey('The questions about a broken router lead to a call to support', async (app) => {
  await app.logIn();
  await app.tap('navigation-tab-Support');
  await app.text('Broadband troubleshooting guide').click();
  await app.text('Find out what’s wrong').click();
  await app.text("I'm having connection issues").click();
  await app.text('Main telephone socket').click();
  await app.text('Yes').click();
  await app.text('No').click();
  await app.text("It's red").click();
  // Several questions can have a 'No' in the document, and a click on a locator that matches more
  // than one element fails. Only the visible one is meant.
  await app.page.getByRole('radio', { name: 'No' }).and(app.page.locator(':visible')).click();
  await app.text('Next').click();
  await app.text("It's solid green").click();
  await app.text("It's red").click();
  await app.see(/Push a paper clip/);
  await app.page.getByRole('radio', { name: 'No' }).and(app.page.locator(':visible')).click();
  await app.tap('contact-us-call');
  // The journey ends with the request that reports the contact, as proof that the button did its
  // work.
  await app.sent('help_contact_initiated');
});
