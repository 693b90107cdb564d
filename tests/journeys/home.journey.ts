/*
 * Follows the messages on Home: which are shown, opened, dismissed and counted as seen. Actions
 * are done on the screen, and the result is read from the sandbox's record for the customer, once
 * app.settled has given the app time to report. The last journey concerns the message centre
 * behind the bell and looks at the screen alone.
 */
import { customerMessages } from '../../sandbox/messaging/data';
import { journey } from './support';

journey("A message doesn't return after the customer has opened or dismissed it", async (app) => {
  await app.logIn('Grace Liu');
  await app.see('You both get £50');
  await app.tap('pop-up-action');
  await app.page.waitForURL('**/home/incentives/refer-a-friend');
  await app.page.goBack();
  await app.see('Your mobile belongs here too');
  // Escape would be lost if it were pressed before the dialog is there.
  await app.page.getByRole('dialog').waitFor();
  await app.page.keyboard.press('Escape');
  await app.element('pop-up').waitFor({ state: 'detached' });
  await app.see("Your last payment didn't go through");

  // The app may not have sent the last dismissal yet.
  await app.page.reload();
  await app.see("Your last payment didn't go through");
  await app.settled();
  // count doesn't wait for anything, so a message that returned late would be missed without the
  // settling above.
  if (await app.page.getByTestId('pop-up').count()) throw new Error('The messages came back');

  const grace = app.sandbox.world.customers.find(({ firstName }) => firstName === 'Grace')!;
  const { impressions, clicks, dismissals } = customerMessages(app.sandbox.world, grace);
  const told = { seen: impressions.has('acc-1005-1'), clicks, dismissed: [...dismissals] };
  // The first message was opened and counts as dismissed too. The second was only dismissed, so it
  // isn't among the clicks. The comparison is by text, so the order of keys and entries matters.
  const wanted = { seen: true, clicks: ['acc-1005-1'], dismissed: ['acc-1005-1', 'acc-1005-2'] };
  if (JSON.stringify(told) !== JSON.stringify(wanted)) throw new Error(JSON.stringify(told));
});

journey('A message further down counts as seen when the customer scrolls to it', async (app) => {
  // On a window this small the lower messages lie outside the screen, so they can't be seen
  // without scrolling.
  await app.page.setViewportSize({ width: 320, height: 568 });
  await app.logIn();
  await app.see('Time for a meter reading');
  const [alex] = app.sandbox.world.customers;
  const seen = async () => {
    await app.settled();
    return [...customerMessages(app.sandbox.world, alex!).impressions].join();
  };
  const before = await seen();
  await app.text('Shop with your Cashback Card').scrollIntoViewIfNeeded();
  const after = await seen();
  // Before scrolling exactly two messages may count. Afterwards the fourth must be the latest,
  // whether or not the third was counted on the way.
  if (before !== 'acc-1001-1,acc-1001-2' || !after.endsWith('acc-1001-4'))
    throw new Error(`${before}, then ${after}`);
});

journey("A double press on the bell opens the messages and doesn't close them again", async (app) => {
  await app.logIn();
  const { x, y, width, height } = (await app.element('notification-bell').boundingBox())!;
  const { mouse } = app.page;
  const press = async (clickCount: number) => {
    await mouse.down({ clickCount });
    await mouse.up({ clickCount });
  };
  await mouse.move(x + width / 2, y + height / 2);
  // The raw mouse presses the same point twice without checking what is there. The second press
  // can therefore land on the close button that has taken the bell's place, and must be ignored.
  await press(1);
  await press(2);
  await app.element('notification-centre-close').waitFor();
  await app.settled();
  await app.see('Moving soon?');
  // The close button is at the same place, and accepts a press by now.
  await press(1);
  await app.element('notification-bell').waitFor();
});
