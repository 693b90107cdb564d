import assert from 'node:assert/strict';
import { journey } from './support';

journey('The title of a screen fits on the smallest phone', async (app) => {
  await app.page.setViewportSize({ width: 320, height: 568 });
  await app.open();
  await app.text('Create a new password').click();
  const title = app.page.getByRole('heading', { name: 'Create a new password' });
  await title.waitFor();
  await app.settled();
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

journey('After the way back, the keyboard goes on from the control that led away', async (app) => {
  const { keyboard } = app.page;
  await app.logIn();
  await app.element('quick-link-moving-home').focus();
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await app.see('Share your link');
  await app.settled();
  await keyboard.press('Shift+Tab');
  await keyboard.press('Enter');
  await app.element('quick-link-moving-home').waitFor();
  await app.settled();
  const focused = await app.page.evaluate(() => document.activeElement!.getAttribute('data-testid'));
  assert.equal(focused, 'quick-link-refer-a-friend');
});

journey("The content of Home doesn't move when a customer returns to it", async (app) => {
  await app.logIn();
  await app.tap('quick-link-refer-a-friend');
  await app.see('Share your link');
  await app.settled();
  // Where a row is drawn, frame by frame.
  const places = await app.page.evaluateHandle(() => {
    const tops = new Set<number>();
    requestAnimationFrame(function look() {
      const row = document.querySelector('[data-testid="quick-link-bills"]')!;
      if (row.checkVisibility({ visibilityProperty: true })) tops.add(row.getBoundingClientRect().top);
      requestAnimationFrame(look);
    });
    return tops;
  });
  await app.tap('navigation-back-button');
  await app.element('quick-link-bills').waitFor();
  await app.settled();
  assert.equal(await places.evaluate(({ size }) => size), 1);
});
