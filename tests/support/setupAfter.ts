import { cleanup, configure } from '@testing-library/react';
import { display, troubles } from './whatHappened';

configure({
  asyncUtilTimeout: 10_000,
  // What a person in front of the screen would say, in place of its markup.
  getElementError: (message) => {
    const error = new Error([message, ...display(), ...troubles()].join('\n'));
    error.name = 'TestingLibraryElementError';
    return error;
  },
});

afterEach(cleanup);

// A press that leads to no screen fails the test, wherever in the app it happens.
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
