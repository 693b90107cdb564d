import { journey } from './support';

journey('A newcomer logs in, reloads and is still there', async (app) => {
  await app.logIn();
  for (const tab of ['Home', 'Services', 'Cashback', 'Support', 'More']) await app.see(tab);
  await app.page.reload();
  await app.see('More');
});
