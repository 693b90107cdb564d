import { openWith } from './probe';
import { journey } from './support';

journey('A customer tries again after the account could not be loaded', async (app) => {
  await openWith(app, {});
  app.sandbox.faults.add({ operation: 'GetAccountDetails', kind: 'status' });
  await app.logIn();
  await app.see('Sorry, something went wrong');
  // Until then the app may repeat the request by itself.
  await app.settled();
  app.sandbox.faults.clear();
  await app.text('Try again').click();
  await app.see('Account 40071234');
});
