/*
 * Tests the support screens through the whole app: search, categories, articles, feedback, calls,
 * chat, messenger and e-mail. The app runs against a sandbox server, in which a test can make an
 * operation fail, hang or wait until it is released. Results are checked on the screen, in the
 * current route, and in what the sandbox has stored or logged. Most tests open the app first, go
 * to a route and then act as a customer would.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { webPage } from '@tests/support/webPage';
import { sessions } from '@sandbox/identity/sessions';
import { articles } from '@sandbox/support/articles';
import { backOffice } from '@sandbox/support/data';
import { phone } from '@/core/platform/phone-panel/phone';
import { buildSettings } from '@/core/buildSettings';
import { logout } from '@/core/session/logout';
import { refreshTokens } from '@/core/session/tokens/refreshTokens';

const app = testApp();
const { sandbox } = app;

// Undoes spies and replaced properties, so an article that was rewritten in one test has its own
// text again in the next.
afterEach(() => jest.restoreAllMocks());

const openArticle = async (articleId: string) => {
  await app.open();
  await app.go('SupportArticle', { articleId });
};

test('a search leads to an article, and a failed search offers a retry', async () => {
  await app.open();
  await app.go('HelpAndSupport');
  // The suggestions use the same operation as the search. Waiting for them first keeps the single
  // fault below for the search.
  await screen.findByText('When will my bill be ready?');
  sandbox.faults.add({ operation: 'SupportArticles', kind: 'error', times: 1 });
  await app.type('support-search', 'direct debit');
  await screen.findByText('We couldn’t search for “direct debit”.');
  // Installed after the failure, so it records what the retry announces and nothing earlier.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await app.pressText('Try again');
  await screen.findByText('Results for “direct debit”');
  // The exact list also shows that nothing is announced while the retry is loading.
  expect(announce.mock.calls).toEqual([['Results for “direct debit”']]);
  await app.pressText('How do I add or change a Direct Debit?');
  await screen.findByText(/With a Direct Debit your bill is paid by itself/);

  await app.go('HelpAndSupport');
  await app.type('support-search', 'xylophone');
  await screen.findByText(/^Sorry, we can't find any results for “xylophone”/);
  await app.pressText('Cancel');
  // Checked without waiting, since Cancel clears the search directly and not after the typing
  // pause.
  expect(screen.queryByText(/xylophone/)).toBeNull();
  // The same text counts as a new search after a cancel, because the results were taken off the
  // screen in between.
  await app.type('support-search', 'xylophone');
  await screen.findByText(/^Sorry, we can't find any results for “xylophone”/);
  // Four events: the failed search, its retry, and the two searches for “xylophone”. The failed
  // one is reported with “0” too.
  const searches = await app.events('help_searched', 4);
  expect(searches.map(({ data }) => data)).toEqual([
    { search_query: 'direct debit', search_results: '0' },
    { search_query: 'direct debit', search_results: expect.stringMatching(/^[1-9]/) },
    { search_query: 'xylophone', search_results: '0' },
    { search_query: 'xylophone', search_results: '0' },
  ]);
});

test('a category lists its articles by subcategory', async () => {
  await app.open();
  await app.go('SupportFAQCategory', { faqCategoryID: 'energy', faqCategoryName: 'Energy' });
  // The subcategory is an accordion, and has to be opened before its article can be pressed.
  await app.pressText('Smart meters');
  await app.pressText('Getting a smart meter');
  await screen.findByText(/A smart meter costs you nothing/);
});

test('a link can’t write the title of a category', async () => {
  await app.open();
  // The id in this link exists, so the heading must be the category's own name and not the link's
  // text.
  await app.follow('qv://support/faq-category/energy/Your%20account%20is%20blocked.%20Call%200900');
  await screen.findByRole('heading', { name: 'Energy' });
  // With an unknown id there is no name to load, and even then the link's text mustn't be used as
  // a fallback.
  await app.follow('qv://support/faq-category/none/Your%20account%20is%20blocked.%20Call%200900');
  await screen.findByText('There are no articles here yet.');
  expect(screen.queryByText(/blocked/)).toBeNull();
});

/** Replaces the text of an article until the test ends. */
const rewrite = (articleId: string, html: string) =>
  void jest.replaceProperty(
    articles.find(({ id }) => id === articleId)!,
    'html',
    html,
  );

// Article text comes from the server, so a button in it may choose a screen but not put words on
// it. The contact screen must show its own text.
test('an article can’t write the texts of the screens that it opens', async () => {
  rewrite(
    '5NUqieVlqXHMzFOlStmmRu',
    '<bubblelink data-screen="Contact" data-title="Your card is blocked">Contact us</bubblelink>',
  );
  await openArticle('5NUqieVlqXHMzFOlStmmRu');
  await app.pressText('Contact us');
  await screen.findByText("Choose how you'd like to contact us");
  expect(screen.queryByText(/blocked/)).toBeNull();
});

// The value is placed between angle brackets, so “ul><li” becomes “<ul><li>” and nests lists
// within list items.
test.each(['div', 'b', 'ul><li'])(
  'an article with 3,000 nested elements <%s> shows its text',
  async (element) => {
    const nested = `<${element}>`.repeat(3000);
    // The elements are never closed. The script sits in the middle of the sentence, so the match
    // below fails if its code is shown as text.
    rewrite('5NUqieVlqXHMzFOlStmmRu', `${nested}Your bill<script>steal()</script> comes monthly.`);
    await openArticle('5NUqieVlqXHMzFOlStmmRu');
    await screen.findByText(/Your bill comes monthly\./);
  },
);

test('feedback that couldn’t be sent keeps its text, and a retry sends it for the open article', async () => {
  await openArticle('5NUqieVlqXHMzFOlStmmRu');
  await app.pressText('No');
  // Twelve spaces have a length but no content, and the submit must not send them.
  await app.type('article-feedback-description', ' '.repeat(12));
  await app.press('article-feedback-submit');
  // Looks at the requests that reached the sandbox, since a message on the screen wouldn't prove
  // that nothing was sent.
  expect(sandbox.log.list().filter(({ name }) => name === 'SaveCustomerFeedback')).toEqual([]);
  await app.type('article-feedback-description', 'It says nothing about weekends');
  sandbox.faults.add({ operation: 'SaveCustomerFeedback', kind: 'error', times: 1 });
  await app.press('article-feedback-submit');
  await screen.findByText('Feedback failed to be sent');
  await app.pressText('Ok');
  // Keeps the request open until letGo is called, so the test can try to change the form in the
  // meantime.
  const letGo = sandbox.faults.hold('SaveCustomerFeedback');
  await app.press('article-feedback-submit');
  // During the request the category can't be changed, like the text.
  await act(async () => fireEvent.click(screen.getByLabelText(/^Select category: Inaccurate/)));
  await app.press('option-Other');
  // Pressing the other option had no effect. The lookup throws if the label has changed.
  screen.getByLabelText(/^Select category: Inaccurate/);
  letGo();
  await screen.findByText('Your feedback has been successfully sent!');
  await app.pressText('Ok');
  await screen.findByText('Thanks for your feedback!');
  // One entry in the exact list shows that the failed attempt stored nothing and that the retry
  // kept the text and the category.
  expect(backOffice(sandbox.world).feedback).toEqual([
    {
      article: '5NUqieVlqXHMzFOlStmmRu',
      feedback: 'INACCURATE',
      freetext: 'It says nothing about weekends',
    },
  ]);
});

test('an article that fails has a retry, and its links call numbers and open screens of the app', async () => {
  // Fails the first load only, so the retry gets the article.
  sandbox.faults.add({ operation: 'SupportArticleWithMetaData', kind: 'error', times: 1 });
  await openArticle('4bIlLPaYm3nT5tRuGg1E2x');
  await screen.findByText('Error while loading the article');
  await app.pressText('Retry');
  await app.pressText('0800 138 1111');
  // The article writes the number with spaces, and the phone gets it without them.
  await waitFor(() => expect(phone.state.lastDialled).toBe('08001381111'));
  await app.pressText('Call us about it');
  await waitFor(() => expect(app.route()).toBe('SupportCallUs'));
});

test('an article’s button for a screen that this version doesn’t have says so', async () => {
  // Uses a screen name that the app doesn't know, which must give a message when pressed instead
  // of a dead button.
  rewrite('5NUqieVlqXHMzFOlStmmRu', '<bubblelink data-screen="HeatPumps">See your heat pump</bubblelink>');
  await openArticle('5NUqieVlqXHMzFOlStmmRu');
  await app.pressText('See your heat pump');
  await screen.findByText(/make sure you're using the latest version/);
});

/** The links and buttons of all articles: the article's id, and the text to press. */
const waysOn = articles.flatMap(({ id, html }) =>
  [...html.matchAll(/<(a|bubblelink|ctabutton|ctaoutlinebutton)\b([^>]*)>(.*?)<\/\1>/gs)].map(
    ([, , attributes, text]) => [/\btitle="([^"]*)"/.exec(attributes!)?.[1] ?? text!, id] as const,
  ),
);

// The cases come from the articles themselves, so a new link in an article is tested without a
// change here. A title attribute is preferred to the inner text as the text to press.
test.each(waysOn)('“%s” in the article %s leads somewhere', async (text, articleId) => {
  // Stops the browser from opening a window; the test needs just the record in the phone's state.
  jest.spyOn(window, 'open').mockReturnValue(null);
  await openArticle(articleId);
  await app.pressText(text);
  const { lastDialled, opened } = phone.state;
  // A dialled number or an opened address is enough. Otherwise the route must have changed, and to
  // a screen that exists.
  if (!lastDialled && opened.length === 0) {
    await waitFor(() => expect(app.route()).not.toBe('SupportArticle'));
    expect(app.route()).not.toBe('NotFound');
  }
});

test('a picture without a size is shown with its name, also after it has failed once', async () => {
  const article = articles.find(({ id }) => id === 'rYawS8KGjhgjlkRrg7Zrl')!;
  // Removes the size from the text, so it has to be learned from the picture itself.
  jest.replaceProperty(article, 'html', article.html.replace(/ width="\d+" height="\d+"/, ''));
  // jsdom doesn't load pictures.
  let isOffline = true;
  jest.spyOn(window, 'Image').mockImplementation(() => {
    const picture = document.createElement('img');
    // A getter, so that the size is read at the moment of use: 0 while offline and 600 afterwards.
    const size = { get: () => (isOffline ? 0 : 600) };
    Object.defineProperties(picture, { naturalWidth: size, naturalHeight: size });
    // The event comes in a later task, which gives the code that made the picture time to attach
    // its listeners.
    setTimeout(() => picture.dispatchEvent(new Event(isOffline ? 'error' : 'load')));
    return picture;
  });
  const name = /^A meter that shows 0 5 4 5 0/;
  await openArticle(article.id);
  await screen.findByText('A meter with dials');
  // Lets pending work finish first; otherwise the check for a missing picture could pass just
  // because it was too early.
  await settled();
  expect(screen.queryByAltText(name)).toBeNull();

  isOffline = false;
  // Leaving and returning opens the article anew, and the earlier failure must not be remembered.
  await app.goBack();
  await app.go('SupportArticle', { articleId: article.id });
  await screen.findByAltText(name);
  jest.restoreAllMocks();
});

test('the steps of an article are a list for screen readers', async () => {
  await openArticle('rYawS8KGjhgjlkRrg7Zrl');
  const step = (await screen.findByText('Read the dials from left to right.')).closest('[role=listitem]')!;
  // The number belongs to the text of the step, so a screen reader gets it along with the
  // sentence.
  expect(step.textContent).toBe('1)Read the dials from left to right.');
  // Counts the items within one list, which fails if each step were put in a list of its own.
  expect(step.closest('[role=list]')!.querySelectorAll('[role=listitem]')).toHaveLength(3);
});

test('the phone lines can be called while the server doesn’t respond', async () => {
  await app.open();
  // The request for the numbers gets no answer at all, so the screen can't wait for it before it
  // offers the calls.
  sandbox.faults.add({ operation: 'GetSupportPhoneNumbers', kind: 'never' });
  await app.go('SupportCallUs', {});
  await app.pressText('Pre-payment Emergency');
  // The two lines have different numbers, so the check after the second press can't pass on the
  // first call.
  await waitFor(() => expect(phone.state.lastDialled).toBe('08000000001'));
  await app.pressText('Call Us');
  await waitFor(() => expect(phone.state.lastDialled).toBe('08000000000'));
});

test('the opening hours are those of the day on which the customer returns', async () => {
  // This date is a Saturday, and the day after it has other opening hours.
  sandbox.reset('2027-02-13T12:00:00Z');
  await app.open();
  await app.go('SupportCallUs', {});
  await screen.findByText('Open today 9:00am - 5:30pm');
  // Keeps the function from before the spy, because the mock would otherwise call itself without
  // end.
  const { now } = Date;
  // Adds 86,400,000 ms, which is 24 hours, so that it is Sunday when the customer returns.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 86_400_000);
  act(() => phone.set({ isAway: true }));
  await act(async () => phone.leaveFor(1440));
  await screen.findByText('Closed today');
  clock.mockRestore();
});

test('the contact options show when they are open, and without a response a call is still offered', async () => {
  await openArticle('5NUqieVlqXHMzFOlStmmRu');
  expect((await screen.findByText(/Estimated wait: 3 minutes/)).textContent).toMatch(/^Open 6 days a week/);
  await app.press('contact-us-chat');
  await waitFor(() => expect(app.route()).toBe('SupportLiveChat'));

  // The second article asks for the channels again, and this one request fails.
  sandbox.faults.add({ operation: 'GetAvailableChannels', kind: 'error', times: 1 });
  await app.go('SupportArticle', { articleId: '3pOwErCuTcAlL105nOwxyz' });
  await screen.findByText(/Look whether your neighbours/);
  // The chat depends on the answer and goes away, while the call stays and still opens its screen.
  await waitFor(() => expect(screen.queryByTestId('contact-us-chat')).toBeNull());
  await app.pressText('Call');
  expect(app.route()).toBe('SupportCallUs');
});

test('a chat that failed to load is loaded again with the newest access token', async () => {
  const cookie = jest.spyOn(document, 'cookie', 'set');
  await openArticle('5NUqieVlqXHMzFOlStmmRu');
  await app.press('contact-us-chat');
  const page = webPage(await screen.findByTitle('Web page'));
  // The chat page fails to load while the phone is offline, which gives the error with the retry.
  act(() => phone.set({ isOffline: true }));
  await page.tell('request', { url: `${buildSettings.chatUrl}/webchat` });
  await app.pressText('OK');
  act(() => phone.set({ isOffline: false }));

  // The tokens of the first attempt become invalid, and a refresh gets new ones before the retry.
  sessions(sandbox.world).expireAll();
  await act(() => refreshTokens());
  // Forgets the cookies of the first attempt, so the last call below belongs to the retry.
  cookie.mockClear();
  await app.pressText('Retry');
  // In a browser, a cookie takes the headers to the page's server.
  const [, text] = /^web-view-headers=([^;]+)/.exec(cookie.mock.lastCall![0])!;
  // Rebuilds a request from the headers in the cookie, so the sandbox can tell whether they belong
  // to a valid session.
  const request = new Request(buildSettings.chatUrl, { headers: JSON.parse(decodeURIComponent(text!)) });
  expect(sessions(sandbox.world).of(request)).toBeDefined();
});

test('the messenger opens for its categories, and the supplier gets the category and intent', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  await app.open({ flags: { messenger_categories: ['HOME'] } });
  await app.go('HelpAndSupport');
  await waitFor(() => expect(screen.getByTestId('contact-us-whatsapp').textContent).toContain('Open 6 days'));
  await app.press('contact-us-whatsapp');
  // One press must open one window, and waiting is needed because the opening follows later.
  await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
  expect(open.mock.lastCall![0]).toBe(buildSettings.whatsAppLink);
  open.mockRestore();
  await waitFor(() => expect(backOffice(sandbox.world).sessions).toEqual([{ category: '', intent: '' }]));
  // Two events of the same name are expected: the first for the press, the second with the details
  // of the article.
  const [pressed, told] = await app.events('help_contact_initiated', 2);
  expect(pressed!.data).toEqual({ interaction_channel: 'Whatsapp' });
  expect(told!.data).toMatchObject({ interaction_channel: 'Whatsapp', article_revision: '' });
});

test('the contact options are refreshed at each visit, and show the last response meanwhile', async () => {
  await app.open({ flags: { messenger_categories: ['HOME'] } });
  const operation = 'GetAvailableChannels';
  // The first visit fails, which shows the messenger as busy.
  sandbox.faults.add({ operation, kind: 'error', times: 1 });
  await app.go('HelpAndSupport');
  const messenger = () => screen.getByTestId('contact-us-whatsapp').textContent;
  await waitFor(() => expect(messenger()).toContain('Busy'));

  await app.press('navigation-tab-Home');
  // Returning to the tab must ask again, and the good answer replaces the failed one.
  await app.press('navigation-tab-Support');
  await waitFor(() => expect(messenger()).toContain('Open 6 days'));

  await app.press('navigation-tab-Home');
  // From here the server stays silent, so what is shown can only come from the visit before.
  sandbox.faults.add({ operation, kind: 'never' });
  await app.press('navigation-tab-Support');
  // Looks without waiting: the last response must be there at once, not after a loader.
  screen.getByText(/Estimated wait: 4 minutes/);
});

describe('an e-mail', () => {
  // Takes the customer's way through topic and subject to the form and fills in the message,
  // without sending it.
  const write = async (topic: string, subject: string) => {
    await app.open();
    await app.go('SupportEmailUsTopic');
    await app.pressText(topic);
    await app.pressText(subject);
    await app.type('SendEmailMessageField', 'My meter is under water.');
  };
  // Called without files, it acts as a customer who closes the picker, which gives a cancel event
  // instead of a change.
  const pick = async (...files: File[]) => {
    await app.press('AddAttachmentsButton');
    const input = document.querySelector<HTMLInputElement>('[data-testid=file-picker]')!;
    // The property accepts a FileList and not an array, so it is redefined on the element.
    Object.defineProperty(input, 'files', { value: files });
    await act(async () => fireEvent(input, new Event(files.length > 0 ? 'change' : 'cancel')));
  };
  const photo = new File(['a photo'], 'meter.png', { type: 'image/png' });
  // Sending takes two presses, as the form asks for a confirmation.
  const send = async () => {
    await app.press('SendEmailSubmitButton');
    await app.pressText('Confirm');
  };

  test('is sent once, with its files, after a failed upload', async () => {
    await write('Energy', 'My energy meter (faults or relocations)');
    await pick(photo);
    // Closing the picker without a choice must keep the photo that was picked before.
    await pick();
    const row = screen.getByRole('button', { name: 'Remove meter.png' });
    expect(row.querySelector('img')?.src).toMatch(/^blob:/);

    // Uploads have a path of their own and aren't a GraphQL operation, so the fault is given by
    // path.
    sandbox.faults.add({ path: '/UploadAttachments', kind: 'error', times: 1 });
    await send();
    await screen.findByText(/There was a problem uploading the attachments/);
    await app.pressText('Cancel');
    // The letter isn't sent without its file when the upload fails.
    expect(backOffice(sandbox.world).letters).toEqual([]);

    await send();
    await screen.findByText('Your email has been sent.');
    // The array must have the same length, so this also proves that the two attempts gave one
    // letter.
    expect(backOffice(sandbox.world).letters).toMatchObject([
      {
        mailbox: 'energy@qv.example',
        message: 'My meter is under water.',
        attachments: [expect.any(String)],
      },
    ]);
    await app.pressText('Ok');
    await waitFor(() => expect(app.route()).toBe('HelpAndSupport'));
  });

  test('takes its files along although the access token has expired', async () => {
    await write('Energy', 'My energy meter (faults or relocations)');
    await pick(photo);
    // The tokens expire after the form was filled in, so the upload is the first to meet the old
    // one.
    sessions(sandbox.world).expireAll();
    await send();
    await screen.findByText('Your email has been sent.');
    expect(backOffice(sandbox.world).letters).toMatchObject([{ attachments: [expect.any(String)] }]);
  });

  test('can have less than 6 MB of attachments in all', async () => {
    await write('Energy', 'My energy meter (faults or relocations)');
    // Files of zeros are enough, as the size is what counts here.
    const scan = (bytes: number) => new File([new Uint8Array(bytes)], 'scan.pdf');
    const isSendable = () =>
      screen.getByTestId('SendEmailSubmitButton').getAttribute('aria-disabled') !== 'true';
    const half = 3 * 1024 * 1024;
    // Together 6,291,455 bytes, one less than 6 × 1024 × 1024, which is still allowed.
    await pick(scan(half), scan(half - 1));
    expect(isSendable()).toBe(true);
    // These two alone make 6,291,456 bytes, which is no longer below the limit.
    await pick(scan(half), scan(half));
    expect(isSendable()).toBe(false);
    screen.getByText('Max attachment size surpassed. Please change your attachments.');
  });

  test('that fails keeps its text, and can be sent again', async () => {
    await write('Cashback card', 'Balance enquiry');
    // This subject takes no attachments, so the button for them isn't there.
    expect(screen.queryByTestId('AddAttachmentsButton')).toBeNull();
    sandbox.faults.add({ operation: 'SendEmail', kind: 'error', times: 1 });
    await send();
    await screen.findByText('Oops, an unexpected error occurred. Please try again later.');
    await app.pressText('Ok');
    expect(screen.getByTestId<HTMLTextAreaElement>('SendEmailMessageField').value).toBe(
      'My meter is under water.',
    );

    // Here the app can't know whether the e-mail arrived, so the message must differ from that of
    // a plain failure.
    sandbox.faults.add({ operation: 'SendEmail', kind: 'lost', times: 1 });
    await send();
    await screen.findByText(/We don't know yet whether your email was sent/);
    await app.pressText('Ok');

    // Customers who leave the form while the e-mail is being sent stay on their new screen.
    const letGo = sandbox.faults.hold('SendEmail');
    await send();
    await app.goBack();
    letGo();
    await screen.findByText('Your email has been sent.');
    await app.pressText('Ok');
    // Closing the message must not navigate, since the customer has already left the form.
    expect(app.route()).toBe('SupportEmailUsSubject');
  });

  test('that was sent closes its form, and not an article that has been opened since', async () => {
    await write('Cashback card', 'Balance enquiry');
    const letGo = sandbox.faults.hold('SendEmail');
    await send();
    // Opens the article on top of the form while the request is still held.
    await app.go('SupportArticle', { articleId: '5NUqieVlqXHMzFOlStmmRu' });
    letGo();
    await screen.findByText('Your email has been sent.');
    await app.pressText('Ok');
    expect(app.route()).toBe('SupportArticle');
    await app.goBack();
    // Going back from the article skips the form, which was closed once the e-mail had been sent.
    await waitFor(() => expect(app.route()).toBe('HelpAndSupport'));
  });

  test('whose files are uploading at the log-out isn’t sent for the next customer', async () => {
    await write('Energy', 'My energy meter (faults or relocations)');
    await pick(photo);
    // Holds the upload, so the log-out happens between the upload and the e-mail that follows it.
    const letGo = sandbox.faults.hold('/UploadAttachments');
    await send();
    await act(logout);
    // Another customer logs in, in whose session a late e-mail would now be sent.
    act(() => void logIn(sandbox, sandbox.world.customers[1]));
    await screen.findByTestId('dashboard-screen');
    letGo();
    // Gives the released upload time to finish, as the empty list below would prove nothing if
    // checked too soon.
    await settled();
    expect(backOffice(sandbox.world).letters).toEqual([]);
  });
});
