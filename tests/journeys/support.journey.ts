import assert from 'node:assert/strict';
import { backOffice } from '../../sandbox/support/data';
import { journey } from './support';

journey('A customer searches for an article, gives feedback on it and calls', async (app) => {
  await app.logIn();
  await app.tap('navigation-tab-Support');
  await app.element('support-search').fill('my meter is hard to read');
  await app.text('How do I read my non-smart meter?').click();
  await app.see(/Keep the zeros in front/);
  await app.text('No').click();
  await app.element('article-feedback-description').fill('Where are the zeros?');
  await app.tap('article-feedback-submit');
  await app.text('Ok').click();
  await app.see('Thanks for your feedback!');
  await app.tap('contact-us-call');
  await app.text('Call Us').click();
  assert.equal(await app.phone((phone) => phone.state.lastDialled), '08000000000');
  assert.equal(backOffice(app.sandbox.world).feedback[0]?.freetext, 'Where are the zeros?');
});

journey('A chat continues after a change to dark mode', async (app) => {
  await app.logIn();
  await app.tap('navigation-tab-Support');
  await app.text('When will my bill be ready?').click();
  await app.tap('contact-us-chat');
  const chat = app.page.frameLocator('iframe');
  await chat.getByText('Hello, you’re talking to Robin').waitFor();
  await chat.getByRole('textbox').fill('Where is my bill?');
  await chat.getByRole('button', { name: 'Send' }).click();
  await app.page.emulateMedia({ colorScheme: 'dark' });
  await chat.getByText('There’s an article that says it well').waitFor();
  await chat.getByText('Where is my bill?').waitFor();
  await chat.getByRole('button', { name: 'End chat' }).click();
  await app.see('It’s the first, and there’s no bill');
});

journey('A customer sends an e-mail with two files after the first upload has failed', async (app) => {
  await app.logIn();
  await app.tap('navigation-tab-Support');
  await app.tap('contact-us-email');
  await app.text('Energy').click();
  await app.text('Smart meter query').click();
  await app.element('SendEmailMessageField').fill('It says 88888 all day.');
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('AddAttachmentsButton');
  await (
    await chooser
  ).setFiles([
    { name: 'meter.png', mimeType: 'image/png', buffer: Buffer.from('a photo') },
    { name: 'bill.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') },
  ]);
  app.sandbox.faults.add({ path: '/UploadAttachments', kind: 'error', times: 1 });
  await app.tap('SendEmailSubmitButton');
  await app.text('Confirm').click();
  await app.see(/There was a problem uploading the attachments/);
  await app.text('Cancel').click();
  await app.tap('SendEmailSubmitButton');
  await app.text('Confirm').click();
  await app.see('Your email has been sent.');
  const { letters, uploads } = backOffice(app.sandbox.world);
  assert.deepEqual(
    letters[0]!.attachments.map((reference) => Buffer.from(uploads.get(reference)!.bytes).toString()),
    ['a photo', '%PDF-1.4'],
  );
});
