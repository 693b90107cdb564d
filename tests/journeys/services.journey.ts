/*
 * Opens services and links from Home and checks that the customer finds the way back. Both the
 * app's back button and the browser's are used. Some pages are web pages in a frame, whose links
 * must lead to the app's own screens.
 */
import { journey } from './support';

journey('A tile on Home opens its service, and both ways back lead Home', async (app) => {
  await app.logIn('Tom Hughes');
  await app.tap('service-tile-broadband');
  await app.page.waitForURL('**/services/broadband');
  await app.tap('navigation-back-button');
  await app.element('service-tile-mobile').click();
  await app.page.frameLocator('iframe').getByText('Your mobile').waitFor();
  await app.page.goBack();
  await app.element('service-tile-mobile').waitFor();
  // Pressing a tab after the ways back shows that the navigation still works.
  await app.tap('navigation-tab-Services');
  await app.element('service-tab-energy').waitFor();
});

journey("A link on the moving-home page opens the app's bills, and back leads Home", async (app) => {
  await app.logIn();
  await app.tap('quick-link-moving-home');
  const page = app.page.frameLocator('iframe');
  // Inside the app, the web page has to hide its own link to the account.
  await page.getByText('My account').waitFor({ state: 'hidden' });
  // This link would open a new window.
  await page.getByText('See your bills').click();
  await app.page.waitForURL('**/bills');
  await app.tap('navigation-back-button');
  await app.element('quick-link-moving-home').waitFor();
  await app.tap('navigation-tab-More');
  await app.page.waitForURL('**/account');
});
