import { journey } from './support';

journey('A payment of the card is looked up from the shut list of transactions', async (app) => {
  await app.logIn('Grace Liu');
  await app.phone((phone) => phone.emit('link', 'qv://cashback/wallet/w-1005'));
  await app.text('Maybe later').click();
  await app.text('Castle Pharmacy').click();
  await app.see('Cardholder');
  await app.see('4 Mill Lane, Bristol, United Kingdom, BS1 4DJ');
});
