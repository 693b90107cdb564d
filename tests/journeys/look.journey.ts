import assert from 'node:assert/strict';
import { journey } from './support';

journey('The title of a screen fits on the smallest phone', async (app) => {
  await app.page.setViewportSize({ width: 320, height: 568 });
  await app.open();
  await app.text('Create a new password').click();
  const title = app.page.getByRole('heading', { name: 'Create a new password' });
  await title.waitFor();
  await app.page.waitForTimeout(300);
  const missing = await title.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth);
  assert.ok(missing <= 0, `${missing} pixels are cut off`);
});

journey('The keyboard reaches the controls of the open tab only', async (app) => {
  await app.logIn();
  await app.element('service-tile-energy').waitFor();
  await app.tap('navigation-tab-Services');
  await app.element('service-tab-energy').waitFor();
  const reached = new Set<string | null>();
  for (let steps = 0; steps < 20; steps += 1) {
    await app.page.keyboard.press('Tab');
    reached.add(await app.page.evaluate(() => document.activeElement!.getAttribute('data-testid')));
  }
  assert.ok(reached.has('service-tab-energy'));
  assert.ok(!reached.has('service-tile-energy'));
});

journey("The content of Home doesn't move when a customer returns to it", async (app) => {
  await app.logIn();
  await app.tap('quick-link-refer-a-friend');
  await app.see('Share your link');
  await app.page.waitForTimeout(500);
  await app.tap('navigation-back-button');
  const row = app.element('quick-link-bills');
  const first = await row.boundingBox();
  await app.page.waitForTimeout(300);
  assert.deepEqual(await row.boundingBox(), first);
});
