import { cleanup, configure } from '@testing-library/react';
import { display, forgetMoves, lastMoves, troubles } from './whatHappened';

configure({
  asyncUtilTimeout: 10_000,
  // Lists the visible texts, the failed requests and the last moves, instead of the page's markup.
  getElementError: (message) => {
    const error = new Error([message, ...display(), ...troubles(), ...lastMoves()].join('\n'));
    error.name = 'TestingLibraryElementError';
    return error;
  },
});

afterEach(cleanup);
afterEach(forgetMoves);
// A dialog belongs to the phone, so it stays when the app's page is gone.
afterEach(() => document.querySelectorAll('dialog').forEach((dialog) => dialog.remove()));

// A test fails if the app tries to open a screen that doesn't exist.
let nowhere: string[] = [];
const { error: printError } = console;
console.error = (...values: unknown[]) => {
  if (String(values[0]).startsWith('No screen opens for')) nowhere.push(String(values[0]));
  printError(...values);
};
afterEach(() => {
  const found = nowhere;
  nowhere = [];
  expect(found).toEqual([]);
});
