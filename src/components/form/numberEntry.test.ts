/*
 * Checks what a number field shows after each edit and after the customer leaves it, for a plain
 * number of 8 digits and a sort code of 6. One table feeds `edit` the text before and after a
 * keystroke or paste, the other feeds `leave` the texts that edits further inside can produce.
 */
import { formatSortCode } from '@/components/formatters';
import { numberEntry } from './numberEntry';

const entries = { 'account number': numberEntry(8), 'sort code': numberEntry(6, formatSortCode) };

// Going from "12-3" to "12-" counts as an edit at the end, because the new text begins the old
// one, so it is formatted again. "12-4-56" doesn't begin "12-34-56", so its dashes stay where they
// are.
test.each<[keyof typeof entries, string, string, string, string]>([
  ['sort code', 'grows its dashes', '12', '123', '12-3'],
  ['sort code', 'takes a dash that is typed', '12', '12-', '12'],
  ['sort code', 'loses its last digit with the dash before it', '12-3', '12-', '12'],
  ['sort code', 'is pasted with spaces', '', '12 34 56', '12-34-56'],
  ['sort code', 'is pasted with long dashes and words', '', ' Sort code: 12 – 34 – 56', '12-34-56'],
  ['sort code', 'is pasted with the account number', '', '20-04-15 38290041', '20-04-15'],
  ['sort code', 'is replaced', '12-34-56', '200415', '20-04-15'],
  ['sort code', 'has no room at its end', '12-34-56', '12-34-567', '12-34-56'],
  ['sort code', 'stays in place while a digit inside is deleted', '12-34-56', '12-4-56', '12-4-56'],
  ['sort code', 'stays in place while a digit inside is typed', '12-4-56', '12-74-56', '12-74-56'],
  ['sort code', 'loses nothing to a digit too many inside', '12-34-56', '12-734-56', '12-734-56'],
  ['account number', 'is pasted with spaces', '', '3829 0041', '38290041'],
  ['account number', 'is pasted with too many digits', '', '3829 0041 77', '38290041'],
  ['account number', 'takes no letter at its end', '3829', '3829x', '3829'],
  ['account number', 'takes no letter inside', '3829', '38x29', '3829'],
  ['account number', 'has no room at its end', '38290041', '382900417', '38290041'],
  ['account number', 'loses nothing to a digit too many inside', '38290041', '382990041', '382990041'],
])('the %s %s', (field, _, before, typed, shown) => {
  expect(entries[field].edit(before, typed)).toBe(shown);
});

// Seven digits come back without dashes, because the format would drop the seventh.
test.each([
  ['12-4-56', '12-45-6'],
  ['1234-56', '12-34-56'],
  ['12-734-56', '1273456'],
])('a sort code left as %s reads %s', (left, shown) => {
  expect(entries['sort code'].leave(left)).toBe(shown);
});
