import assert from 'node:assert/strict';
import { journey } from './support';

journey('A customer chooses the dark, finds it again after a restart, and logs out', async (app) => {
  const background = () =>
    app.element('settings-more-screen').evaluate((element) => {
      let place: Element | null = element;
      while (place && getComputedStyle(place).backgroundColor === 'rgba(0, 0, 0, 0)')
        place = place.parentElement;
      return place && getComputedStyle(place).backgroundColor;
    });
  await app.logIn();
  await app.tap('navigation-tab-More');
  const light = await background();
  await app.tap('settings-more-app-settings-button');
  await app.text('Dark mode').click();
  await app.page.getByRole('radio', { name: 'On', exact: true }).click();
  await app.tap('navigation-back-button');
  await app.see('Turned on');
  await app.tap('navigation-back-button');
  const dark = await background();
  assert.notEqual(dark, light);

  await app.page.reload();
  await app.element('settings-more-screen').waitFor();
  assert.equal(await background(), dark);
  await app.tap('settings-more-screen-logout-button');
  await app.tap('settings-more-screen-logout-confirmation-button-action-LOG_OUT');
  await app.see('Log in with password');
});
