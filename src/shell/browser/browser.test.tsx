/*
 * Drives the browser screen with a simulated web page. openBrowser starts the app, goes to the
 * Browser route and returns a handle, whose tell method plays the page's events. After "end"
 * events the header is read, and after "leave" events the links that the phone opened and the
 * current route.
 */
import { screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { webPage } from '@tests/support/webPage';
import { phone } from '@/core/platform/phone-panel/phone';

const app = testApp();

const uri = 'https://qv.example/terms';
const heading = () => screen.getByTestId('browser-title').textContent;

async function openBrowser(title?: string) {
  await app.open();
  await app.go('Browser', { uri, title });
  return webPage(await screen.findByTestId('browser-page'));
}

// Without a title the steps give: the address, since the page's title merely repeats it, then
// "Terms", "Terms" again for the empty title, then "Prices".
test.each([
  ['the address until the page has a title', undefined, [uri, 'Terms', 'Terms', 'Prices']],
  ['the title that it was opened with', 'The rules', Array(4).fill('The rules')],
])('the header shows %s', async (_, title, headings) => {
  const page = await openBrowser(title);
  const seen = [];
  // For a page without a title, Android gives its address.
  for (const [url, pageTitle] of [
    [uri, 'qv.example/terms'],
    [uri, 'Terms'],
    [`${uri}/2`, ''],
    [`${uri}/3`, 'Prices'],
  ]) {
    await page.tell('end', { url, title: pageTitle });
    seen.push(heading());
  }
  expect(seen).toEqual(headings);
});

test('the app opens a page’s links that aren’t web pages', async () => {
  const page = await openBrowser();
  await page.tell('leave', { url: 'tel:08000000000' });
  await page.tell('leave', { url: 'intent://pay#Intent;end' });
  // The intent link isn't passed on to the phone, and neither link closes the browser.
  expect(phone.state.opened).toEqual(['tel:08000000000']);
  expect(app.route()).toBe('Browser');
  await page.tell('leave', { url: 'qv://bills' });
  await waitFor(() => expect(app.route()).toBe('List'));
});
