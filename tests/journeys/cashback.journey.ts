import { journey } from './support';
import { goShopping, openWallet, walletOf } from './support/card';

journey('A payment of the card is looked up from the shut list of transactions', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-1005');
  await app.text('Castle Pharmacy').click();
  await app.see('Cardholder');
  await app.see('4 Mill Lane, Bristol, United Kingdom, BS1 4DJ');
});

journey('A payment in a shop shows in the wallet by itself, with its banner', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-1005');
  await app.see('£184.50');

  const pay = await goShopping(app, walletOf(app, 'Grace').cards[0]!.number);
  const seeInShop = await pay({ merchant: 'Marlow Books', pounds: '15' });
  await seeInShop('Paid');

  await app.see('You spent £15.00 at Marlow Books');
  await app.see('£169.50');
  await app.text('You spent £15.00 at Marlow Books').click();
  await app.see('Estimated cashback');
  await app.see('+ £0.45');
});

journey('The message of a payment waits until the phone has a connection', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-1005');
  const pay = await goShopping(app, walletOf(app, 'Grace').cards[0]!.number);
  await app.phone((phone) => phone.set({ isOffline: true }));
  const seeInShop = await pay({ merchant: 'Marlow Books', pounds: '15' });
  await seeInShop('Paid');
  await app.phone((phone) => phone.set({ isOffline: false }));
  await app.see('You spent £15.00 at Marlow Books');
});

journey('Two wallets don’t mix', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-2005');
  await app.see('£32.10');
  const count = () => app.page.getByTestId(/^TRANSACTION-w-2005/).count();
  const rows = await count();
  await app.phone((phone) => phone.emit('link', 'qv://cashback/wallet/w-1005'));
  await app.see('£184.50');
  await app.page
    .getByTestId(/^TRANSACTION-w-1005/)
    .first()
    .waitFor();
  if (
    await app.page
      .getByTestId(/^TRANSACTION-w-2005/)
      .filter({ visible: true })
      .count()
  ) {
    throw new Error('A payment of the other wallet is in the list');
  }
  await app.phone((phone) => phone.emit('link', 'qv://cashback/wallet/w-2005'));
  await app.see('£32.10');
  if ((await count()) !== rows) throw new Error('The first wallet has other payments than before');
});

journey('Twenty thousand payments are scrolled to the first of them', async (app) => {
  await app.logIn('Edith Lowe');
  await openWallet(app, 'w-1009');
  await app.element('TapGestureHandler').click();
  await app.page.getByTestId('TRANSACTION-w-1009-20000').waitFor();
  // The oldest one comes with the last page.
  await app.element('TRANSACTIONS').evaluate(async (place) => {
    const list = [...place.querySelectorAll('*')].find(
      (one) => one.scrollHeight > one.clientHeight && getComputedStyle(one).overflowY === 'auto',
    )!;
    while (!place.querySelector('[data-testid="TRANSACTION-w-1009-1"]')) {
      list.scrollTop = list.scrollHeight;
      await new Promise(requestAnimationFrame);
    }
  });
  const oldest = app.page.getByTestId('TRANSACTION-w-1009-1');
  await oldest.waitFor();
});
