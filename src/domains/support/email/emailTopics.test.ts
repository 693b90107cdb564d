/*
 * Guards the hand-written catalogue: ids and mailboxes first, then how many topics and subjects
 * remain after filtering. The counts are literal, so adding or removing an entry means updating
 * them.
 */
import { emailTopics } from './emailTopics';
import { getVisibleTopics } from './TopicSelection';

const subjectsOf = (topics: readonly { subjectOptions: readonly unknown[] }[]) =>
  topics.reduce((sum, { subjectOptions }) => sum + subjectOptions.length, 0);

test('every subject has exactly one mailbox, and the ids are unique', () => {
  const subjects = emailTopics.flatMap(({ subjectOptions }) => subjectOptions);
  // Topics and subjects share one set of ids, so a topic may not reuse a subject's id either.
  const ids = [...emailTopics, ...subjects].map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
  for (const { emailBackoffice, subjectOptions } of emailTopics) {
    for (const { emailSubjectBackoffice } of subjectOptions) {
      expect([emailBackoffice, emailSubjectBackoffice].filter(Boolean)).toHaveLength(1);
    }
  }
});

test('subjects for calls aren’t offered, and meter readings only with attachments', () => {
  expect([emailTopics.length, subjectsOf(emailTopics)]).toEqual([13, 106]);
  const withFiles = getVisibleTopics(true);
  // Of 106 subjects 14 are for calls, which leaves 92, and the meter reading makes it 91.
  expect([withFiles.length, subjectsOf(withFiles), subjectsOf(getVisibleTopics(false))]).toEqual([
    12, 92, 91,
  ]);
});
