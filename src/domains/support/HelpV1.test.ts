/*
 * Checks which fields an analytics payload keeps and in what order.
 */
import { HelpV1 } from './HelpV1';

test('a payload keeps 0 and empty texts, leaves out missing fields, and ends with the event’s name', () => {
  const { payload } = HelpV1.HelpSearchedEvent({
    stage: 'Started',
    phrase: '',
    results: 0,
    search_intent: null,
  });
  // Comparing entries, not objects, makes the order count: `results` precedes `phrase`, although
  // the input has them reversed.
  expect(Object.entries(payload)).toEqual([
    ['results', 0],
    ['phrase', ''],
    ['stage', 'Started'],
    ['qv.schema-name', 'help'],
    ['qv.schema-version', '1'],
    ['qv.event-name', 'help-searched'],
  ]);
  expect(new HelpV1.Identity({ customerPersonId: '7', email: '' }).map()).toEqual({ other4: '7' });
});
