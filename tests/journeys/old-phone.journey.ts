/*
 * Drives the app through a browser that is slowed down to an old phone, and checks that lost
 * files, late presses and slow screens do no harm. Most journeys prepare their screen at full
 * speed, then slow the browser, set a trap such as a lost script or a press during a standstill,
 * and take the step that springs it. The trap has to be set before that step. The results are read
 * from the screen and from the sandbox's log of requests, as a rule after the app has settled, so
 * that a late request can't slip past a count.
 */
import assert from 'node:assert/strict';
import type { Locator, Route } from 'playwright-core';
import { crashReports } from '../support/crashReports';
import { journey } from './support';
import { openWallet } from './support/card';
import type { Visit } from './support/visit';

/** Makes the browser as slow as an old phone with a weak connection, and shows all motion. */
async function makeOld({ page, errors }: Visit) {
  // The throttling is set through a session of the browser's own protocol and lasts for the rest
  // of the journey. What runs before this call is at full speed.
  const browser = await page.context().newCDPSession(page);
  // With reduced motion the app might leave out the very animations that cost an old phone its
  // time.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await browser.send('Network.enable');
  // Latency is in milliseconds, throughput in bytes per second: a script of 1,000,000 bytes takes
  // about five seconds to load, plus 0.4 seconds of delay.
  const connection = { latency: 400, downloadThroughput: 200_000, uploadThroughput: 100_000 };
  await browser.send('Network.emulateNetworkConditions', { offline: false, ...connection });
  // Steps that are quick elsewhere may take many seconds here, so each wait gets up to 100
  // seconds.
  page.setDefaultTimeout(100_000);
  // The analytics tracker reports its own requests that take more than five seconds.
  const EXPECTED = 'Request timed out';
  page.on('console', (message) => {
    if (message.text() === EXPECTED) errors.splice(errors.indexOf(EXPECTED), 1);
  });
}

/** Breaks the first request for each script whose name begins with one of these words. Returns those that it broke. */
async function loseOnce({ page }: Visit, ...names: string[]) {
  // The caller gets this same array before any request is broken, and the routes fill it later. It
  // must be read only after the app has asked for the files.
  const lost: string[] = [];
  for (const name of names) {
    const lose = (route: Route) => {
      lost.push(name);
      return route.abort();
    };
    // A route with `times: 1` is used up by its first match, so a second request for the same
    // script goes through. The pattern for `reader` matches `reader-1a2b.js` in any folder.
    await page.context().route(`**/${name}-*.js`, lose, { times: 1 });
  }
  return lost;
}

const count = ({ sandbox }: Visit, name: string) =>
  sandbox.log.list().filter((entry) => entry.name === name).length;

journey('An old phone gets through a login and a reload, although each file is lost once', async (app) => {
  await makeOld(app);
  const later = ['__shared', 'LoggedInApp', 'AccountWatch', 'RefreshTimer', 'publishAddresses'];
  const lost = await loseOnce(app, ...later);
  await app.logIn();
  await app.see('Payments');
  // Sorted, because the files may be requested in any order. Equality also proves that each file
  // was really lost, without which the journey would show nothing.
  assert.deepEqual(lost.toSorted(), later.toSorted());

  // Requests of the first load must be in the log before the count is taken, or they would be
  // added to those of the reload.
  await app.settled();
  const before = count(app, '/flags');
  await app.page.reload();
  await app.see('Payments');
  await app.settled();
  // One request for each of the app's flag domains.
  assert.equal(count(app, '/flags') - before, 3);
});

/**
 * Makes the page stand still from the moment when an element is there, but not yet drawn, until a press has come. The
 * browser handles that press late.
 */
async function pressBeforeDrawing({ page }: Visit, testId: string, target: Locator) {
  // Measured first, while the page still answers. The mouse later presses this point whatever lies
  // there by then, unlike a click on a locator, which would look for the element again.
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.route('**/late-press', async (route) => {
    // Not awaited: the page can't handle the press until its request is answered, and the answer
    // comes only in the next statement. Waiting here would block both.
    void page.mouse.click(x + width / 2, y + height / 2);
    await route.fulfill({ body: '' });
  });
  await page.evaluate((id) => {
    // An observer is called after the change to the document but before the browser draws it,
    // which is the moment that is wanted.
    const observer = new MutationObserver(() => {
      if (!document.querySelector(`[data-testid="${id}"]`)) return;
      // Without this, each later change to the document would stop the page again.
      observer.disconnect();
      const request = new XMLHttpRequest();
      // `false` makes the request synchronous, so that the page's only thread stands still until
      // the route above has sent the press and answered.
      request.open('GET', '/late-press', false);
      request.send();
    });
    observer.observe(document.body, { childList: true, subtree: true });
  }, testId);
}

journey('A second press that an old phone handles late doesn’t confirm a withdrawal', async (app) => {
  await app.logIn();
  await openWallet(app);
  await app.tap('WALLET_WITHDRAW');
  await app.element('withdrawFormInput').fill('60');
  await makeOld(app);
  const goOn = app.element('select-amount-submit');
  // Must come before the click on the same button, as that click brings up the confirmation. The
  // late press then falls where the first button was.
  await pressBeforeDrawing(app, 'CONFIRMATION_SUBMIT', goOn);
  await goOn.click();
  await app.see('Withdraw £60.00');
  await app.settled();
  // No withdrawal may have been sent by the late press. The deliberate press below must send
  // exactly one, which shows that the button isn't simply dead.
  assert.equal(count(app, 'CashbackWithdrawFundsExecuteRefund'), 0);

  await app.tap('CONFIRMATION_SUBMIT');
  await app.see('Withdrawal successful!');
  assert.equal(count(app, 'CashbackWithdrawFundsExecuteRefund'), 1);
});

journey('A press on the tab bar counts, although an old phone handles it late', async (app) => {
  await app.logIn();
  await app.tap('navigation-tab-More');
  await makeOld(app);
  // The list of bills appears while the thumb is already on the Support tab. Here the late press
  // is meant, so the app has to follow it.
  await pressBeforeDrawing(app, 'group-0-bills-list-element-1', app.element('navigation-tab-Support'));
  await app.text('Bills').click();
  await app.see('Help & support');
});

journey('The second press on the button of a message is not for the switch beneath', async (app) => {
  await app.logIn();
  await openWallet(app);
  await app.text('Cards').click();
  await app.tap('cashback-cards-block-swipe-payments_OFF');
  const contactless = app.element('cashback-cards-block-contactless-payments_ON');
  // Both places are taken before the page is moved, since the shift is worked out from them.
  const [ok, beneath] = [await app.text('Ok').boundingBox(), await contactless.boundingBox()];
  // Moves the page, so that the switch lies beneath the button.
  await app.page.locator('#root').evaluate((root, up) => {
    // A positive shift moves the page down: with the button at 500 and the switch at 300, it is
    // 200 pixels, and the switch ends at 500 too.
    root.style.transform = `translateY(${up}px)`;
  }, ok!.y - beneath!.y);
  await app.text('Ok').dblclick();
  await app.settled();
  // The switch must still be on after the double press. The click that follows turns it off, so it
  // does react to a press of its own.
  await contactless.waitFor();
  await contactless.click();
  await app.element('cashback-cards-block-contactless-payments_OFF').waitFor();
});

journey('An old phone shows a bill, although the reader’s files are lost once', async (app) => {
  await app.logIn();
  await app.text('Bills').click();
  await makeOld(app);
  const lost = await loseOnce(app, 'reader', 'worker');
  await app.tap('group-0-bills-list-element-1');
  await app.page.getByLabel('Page 1').getByText('Total', { exact: true }).waitFor();
  // Not sorted, unlike in the first journey: the reader has to be asked for before its worker.
  assert.deepEqual(lost, ['reader', 'worker']);
});

journey('After a look at the wallet, an old phone rests on Home', async (app) => {
  const { page } = app;
  await app.logIn();
  await makeOld(app);
  // Holds back the list of bills so that the loader stays on the screen long enough to be looked
  // at.
  const letGo = app.sandbox.faults.hold('GetBillList');
  await app.tap('navigation-tab-More');
  await app.text('Bills').click();
  await app.see('Loading your bills');
  const endless = () =>
    document.getAnimations().filter(({ effect }) => effect!.getTiming().iterations === Infinity).length;
  // The loader's three bars.
  assert.equal(await page.evaluate(endless), 3);
  letGo();
  await app.tap('navigation-tab-Cashback');
  await app.text('Maybe later').click();
  await app.element('WALLET_BALANCE').waitFor();
  await app.tap('navigation-tab-Home');
  await app.see('Payments');
  await app.settled();
  const busy = await page.evaluate(async () => {
    // Keeps the browser's own function. The loop below waits with it directly, so that only frames
    // requested through the replacement are counted, and not those of the measurement.
    const { requestAnimationFrame: next } = window;
    let frames = 0;
    window.requestAnimationFrame = (draw) => {
      frames += 1;
      return next(draw);
    };
    for (let frame = 0; frame < 30; frame += 1) await new Promise((resolve) => next(resolve));
    return { frames, animations: document.getAnimations().length };
  });
  // Over 30 frames, a resting Home must neither request a frame nor have an animation left, such
  // as the loader that was seen before.
  assert.deepEqual(busy, { frames: 0, animations: 0 });
});

journey('A login that is quicker than the app’s files opens Home, and reports no error', async (app) => {
  // The executor of a promise runs at once, so the empty function is replaced before anyone can
  // call it.
  let letGo = () => {};
  const isLoggedIn = new Promise<void>((resolve) => (letGo = resolve));
  // The page itself names the files of the login. All others are late.
  await app.page.route(/\/_expo\/.*\/(?!index|__expo)[^/]*\.js$/, async (route) => {
    await isLoggedIn;
    await route.continue();
  });
  await app.logIn();
  letGo();
  await app.see('Payments');
  await app.settled();
  // Compares the messages rather than their number, so that a failure shows what was reported.
  const reports = crashReports(app.sandbox).map(({ exception }) => exception?.values?.[0]?.value);
  assert.deepEqual(reports, []);
});
