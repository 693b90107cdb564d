import { journey } from './support';

journey('A newcomer logs in, and is still logged in after a reload', async (app) => {
  await app.logIn();
  await app.page.reload();
  await app.element('navigation-tab-Home').waitFor();
});
