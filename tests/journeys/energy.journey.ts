/*
 * Sends a meter reading that is first too low and then can't be sent because the phone is offline.
 * The journey compares the screens with the meter in the sandbox's world, which must stay
 * unchanged after the failure and hold the new values after the second attempt.
 */
import assert from 'node:assert/strict';
import { meters } from '../../sandbox/energy/data';
import { journey } from './support';

journey(
  'A customer corrects a meter reading that is too low, and sends it after a lost connection',
  async (app) => {
    const { world } = app.sandbox;
    // A meter with two registers is needed, because the form is filled in for both 01 and 02.
    const meter = meters(world, world.customers[0]!).find(({ registers }) => registers.length === 2)!;
    const { values } = meter.reads.at(-1)!;
    // The new reading is 250 above the last one, filled up to five digits: 1200 becomes '01450'.
    const next = (register: string) => String(values[register]! + 250).padStart(5, '0');

    await app.logIn();
    await app.tap('navigation-tab-Services');
    await app.text('Energy').click();
    await app.tap(meter.serialNumber);
    await app.element('reading-01').fill('00250');
    await app.see('Your meter reading can’t be lower than your last actual reading');
    await app.element('reading-01').fill(next('01'));
    await app.element('reading-02').fill(next('02'));

    await app.phone((phone) => phone.set({ isOffline: true }));
    await app.text('OK').click();
    await app.text('Continue').click();
    await app.text('Submit').click();
    await app.see(/^Nothing was sent/);
    assert.equal(meter.reads.at(-1)!.values['01'], values['01']);

    await app.phone((phone) => phone.set({ isOffline: false }));
    await app.text('Ok').click();
    // The readings must still be in the form after the failure, so the customer doesn't have to
    // type them again.
    await app.see(next('02'));
    await app.text('Submit').click();
    await app.see('Success!');
    await app.text('Back to meter readings').click();
    await app.text('View meter reading history').click();
    await app.see(next('01'));
    // The sandbox keeps numbers, so the zeros in front are dropped again: '01450' is compared as
    // 1450.
    assert.deepEqual(meter.reads.at(-1)!.values, { '01': Number(next('01')), '02': Number(next('02')) });
  },
);
