/*
 * Follows one bill from the list through a failed download to the drawn PDF, the share sheet and
 * back. The picture and the text of the PDF are checked separately: colorAt reads one pixel of a
 * screenshot, and the place of the word "Total" shows whether the text lies where it should.
 */
import assert from 'node:assert/strict';
import { billing } from '../../sandbox/bills/data';
import { journey } from './support';
import type { Visit } from './support/visit';

/** The colour of a pixel on the screen. The text of a PDF is there even if its picture isn't. */
async function colorAt({ page }: Visit, x: number, y: number) {
  // The screenshot is cut to a single pixel and turned into base64, because only serialisable
  // values can be passed into the page.
  const picture = (await page.screenshot({ clip: { x, y, width: 1, height: 1 } })).toString('base64');
  return page.evaluate(async (source) => {
    const image = new Image();
    image.src = `data:image/png;base64,${source}`;
    await image.decode();
    const canvas = document.createElement('canvas').getContext('2d')!;
    canvas.drawImage(image, 0, 0);
    // The pixel comes as red, green, blue and alpha. Without alpha, the purple below reads
    // '84,0,145'.
    return [...canvas.getImageData(0, 0, 1, 1).data].slice(0, 3).join();
  }, picture);
}

journey('A customer opens a bill after a retry, and shares it', async (app) => {
  const { bills } = billing(app.sandbox.world, app.sandbox.world.customers[0]!);
  await app.logIn();
  await app.text('Bills').click();
  await app.see(/^Your \w+ bill is due$/);

  // The last bill but one in the data is element 1 in the list, which counts from 0 and starts
  // with the newest. Both must mean the same bill, or the fault isn't met and 'Try again' never
  // shows.
  app.sandbox.faults.add({ path: `/bills/${bills.at(-2)!.id}.pdf`, kind: 'status', times: 1 });
  await app.tap('group-0-bills-list-element-1');
  await app.text('Try again').click();
  const purple = '84,0,145';
  // The picture may be drawn some time after the retry, so the pixel is read up to 100 times with
  // pauses of 100 ms, about ten seconds in all.
  for (let waited = 0; (await colorAt(app, 20, 80)) !== purple; waited += 1) {
    assert(waited < 100, "The bill's purple head never showed");
    await app.page.waitForTimeout(100);
  }

  // Screen readers find the words at their places in the picture.
  const total = await app.page.getByLabel('Page 1').getByText('Total', { exact: true }).boundingBox();
  assert(total && total.width > 20 && total.x < 60, `"Total" is at ${JSON.stringify(total)}`);

  await app.tap('download-bill-pdf-button');
  assert.equal((await app.phone((phone) => phone.state.shared)).length, 1);
  await app.tap('navigation-back-button');
  await app.see('Billing FAQs');
});
