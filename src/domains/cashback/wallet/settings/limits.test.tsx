/*
 * Opens the sandbox app once per level and checks the seven limits that the balance page then
 * shows for the first customer.
 */
import { screen } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';

const app = testApp();

/**
 * The order matters: the nth figure in a row's `limits` belongs to the nth label. For `SDD` the
 * third figure makes 'Maximum daily top-up total: £400'.
 */
const LABELS = [
  'Maximum balance',
  'Maximum single top-up',
  'Maximum daily top-up total',
  'Maximum monthly top-up total',
  'Maximum single transaction amount',
  'Maximum daily ATM withdrawal',
  'Maximum monthly ATM withdrawal',
];

test.each([
  ['CDD', 'Full Due Diligence (FDD)', '£20,000 £10,000 £10,000 £35,000 £20,000 £250 £2,500'],
  ['SDD', 'Simple Due Diligence (SDD)', '£800 £400 £400 £800 £800 £20 £620'],
  ['SDD_EXPIRED', 'Simple Due Diligence Expired (SDDE)', '£800 £0 £0 £0 £800 £20 £620'],
  ['MIGRATION_EXCEPTION', 'Migration', '£20,000 £0 £0 £0 £20,000 £250 £2,500'],
  ['UNKNOWN', 'unknown', '- - - - - - -'],
] as const)('a wallet of the level %s has the limits of its level', async (kycStatus, name, limits) => {
  // Set before the app opens, so that the first load already has the level.
  cardAccount(app.sandbox.world, app.sandbox.world.customers[0]!).identity.kycStatus = kycStatus;
  await app.open();
  await app.go('CashbackBalance');
  // Waits for the page, because the `getByText` calls below do not wait.
  await screen.findByText(name);
  const shown = LABELS.map((label) => screen.getByText(`${label}:`).parentElement!.textContent);
  expect(shown).toEqual(limits.split(' ').map((limit, place) => `${LABELS[place]}: ${limit}`));
});
