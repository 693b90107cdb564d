import { HelpV1 } from './HelpV1';

test('an event keeps what is false, 0 or empty, leaves out what is missing, and ends with its name', () => {
  const { payload } = HelpV1.HelpSearchedEvent({
    stage: 'Started',
    phrase: '',
    results: 0,
    search_intent: null,
  });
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
