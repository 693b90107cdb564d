/*
 * Describes the actions on meter readings, contact details, preferences, feedback, messages and
 * password resets as data for `tryActions`, which runs its conditions on each of them. A trial's
 * `prepare` opens a screen and fills it up to the button that sends, and `comeBack` opens it again
 * after the customer has left. `done` then reads the sandbox's own data, not the screen, and has
 * to give 1 after a success. The openers are shared by `prepare` and `comeBack`, so both reach the
 * same screen.
 */
import { act, screen } from '@testing-library/react';
import { meters } from '@sandbox/energy/data';
import { contactData } from '@sandbox/identity/contact';
import { renewalDates } from '@sandbox/insurance/data';
import { preferences } from '@sandbox/settings/data';
import { backOffice } from '@sandbox/support/data';
import { TEST as RESET } from '@/auth/resetPassword/ResetPasswordScreen';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { store } from '@/core/state/store';
import { SettingsRoutes } from '@/domains/settings/routeNames';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';
import { EnergyRoutes } from '@/domains/energy/routeNames';
import { TEST as RENEWAL } from '@/domains/insurance/renewal-date/HomeInsuranceRenewalDateScreen';
import { TEST as BILLING } from '@/domains/settings/billing-preferences/BillingPreferencesScreen';
import { TEST as EMAIL } from '@/domains/settings/email/EmailUpdateScreen';
import { TEST as PASSWORD } from '@/domains/settings/password/PasswordScreen';
import { TEST as LANDLINE } from '@/domains/settings/phone-numbers/LandlineUpdate';
import { TEST as MOBILE } from '@/domains/settings/phone-numbers/MobileUpdate';
import { TEST as FEEDBACK } from '@/domains/support/article/ArticleFeedbackForm';
import { TEST as MESSAGE } from '@/domains/support/email/MessageForm';
import { SupportRoutes } from '@/domains/support/routeNames';
import { type ActionTrial, app, press, sandbox, tryActions } from './tryActions';

const find = (name: string) => sandbox.world.customers.find(({ firstName }) => firstName === name)!;
/**
 * Reads the details at each call, so that `done` sees the state after the request. Without a name
 * it reads Alex's, so a trial with another `customer` must pass that name.
 */
const contact = (name = 'Alex') => contactData(sandbox.world, find(name));
const DAY = 86_400_000;
/**
 * Turns a state into the number that `done` returns. It can't exceed 1, so a change made twice
 * shows up only in the number of requests.
 */
const count = (isDone: boolean) => (isDone ? 1 : 0);

/** Makes the phone's unlock prompt answer for the customer, in place of the password. */
const unlock = () =>
  act(async () => {
    // Both halves are set before the screen opens: the phone has a lock and accepts its prompt,
    // and the app has secure access configured and enabled.
    phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' });
    store.set(secureAccessAtom, { configured: true, enabled: true });
  });

const openLandline = () => app.go(SettingsRoutes.LandlineUpdate);
const openMobile = () => app.go(SettingsRoutes.MobileUpdate);
const openEmail = () => app.go(SettingsRoutes.EmailUpdate);
const openPassword = () => app.go(SettingsRoutes.Password);
const openBillingPreferences = () => app.go(SettingsRoutes.BillingPreferences);
const openReminders = () => app.go(SettingsRoutes.MeterReadingReminders);

const meterOf = (type: string) => meters(sandbox.world, find('Alex')).find((meter) => meter.type === type)!;
const openMeters = () => app.go(EnergyRoutes.SubmitAReading);
const openFeedback = async () => {
  await app.go(SupportRoutes.SupportArticle, { articleId: '5NUqieVlqXHMzFOlStmmRu' });
  // `press` does nothing if the button isn't there, so the article must have loaded before "No" is
  // pressed.
  await screen.findByText('Was this article helpful?');
  await press('No');
};
const openMessage = async () => {
  await app.go(SupportRoutes.EmailUsTopic);
  await app.pressText('Cashback card');
  await app.pressText('Balance enquiry');
};
/**
 * Unlike the other openers this one presses a button, so the screen with that button must already
 * be on display.
 */
const openReset = () => press('Create a new password');
const openRenewalDate = () => app.go(DashboardRoutes.HomeInsuranceRenewalDate);
const DIGITS = '54321';

/**
 * Builds the trial for one type of meter. `fields` holds the ends of the test ids: '01' and '02'
 * fill `reading-01` and `reading-02` with the same digits.
 */
const readingOf = (operation: string, type: string, fields: string[]): ActionTrial => ({
  operations: [operation],
  async prepare() {
    await openMeters();
    await app.press(meterOf(type).serialNumber);
    for (const field of fields) await app.type(`reading-${field}`, DIGITS);
    await app.pressText('Continue');
    // "Submit" belongs to the confirmation, so the preparation is complete only once that is on
    // display.
    await screen.findByText('Confirm reading');
  },
  button: 'Submit',
  comeBack: openMeters,
  // Counts the reads whose first value is 54321. A second read stored with these digits would give
  // 2 and fail the trial. A second register isn't compared.
  done: () => meterOf(type).reads.filter(({ values }) => Object.values(values)[0] === Number(DIGITS)).length,
  shows: 'Success!',
  unknown: 'Something went wrong',
});

tryActions(
  'services',
  [
    readingOf('EnergyMrSubmitMeterReading', 'EnergyMRElectricityMeter', ['01', '02']),
    readingOf('EnergyMrSubmitFitMeterReading', 'EnergyMRFitMeter', ['FIT_METER']),
    {
      operations: ['UpdateLandline'],
      isForm: true,
      async prepare() {
        await unlock();
        await openLandline();
        await app.type(LANDLINE.FIELD, '020 7946 0123');
      },
      button: LANDLINE.SUBMIT,
      comeBack: openLandline,
      // Blanks are dropped before comparing, so '020 7946 0123' matches whether it is stored with
      // or without them.
      done: () => count(contact().landline.replaceAll(' ', '') === '02079460123'),
      shows: 'Your landline number has been updated.',
      unknown: /whether your landline number was changed/,
    },
    {
      operations: ['ChangeMobile'],
      isForm: true,
      // Without an old number, no code is sent to it.
      customer: 'Priya',
      async prepare() {
        await unlock();
        await openMobile();
        await app.type(MOBILE.FIELD, '07700 900999');
      },
      button: MOBILE.SUBMIT,
      comeBack: openMobile,
      // This number is compared with its blank, just as it was typed. The name must match the
      // trial's `customer`.
      done: () => count(contact('Priya').mobile === '07700 900999'),
      shows: 'Mobile number updated',
      unknown: /whether your mobile number was changed/,
    },
    {
      operations: ['RequestEmailChange'],
      isForm: true,
      async prepare() {
        await unlock();
        await openEmail();
        await app.type(EMAIL.FIELD, 'new@example.com');
      },
      button: EMAIL.SUBMIT,
      comeBack: openEmail,
      // The new address is looked for as a pending one. With nothing pending the comparison is
      // false and gives 0.
      done: () => count(contact().pendingEmail?.address === 'new@example.com'),
      shows: 'Verification request sent',
      unknown: /whether an email was sent to new@example.com/,
    },
    {
      operations: ['ChangePassword'],
      isForm: true,
      async prepare() {
        await openPassword();
        await app.type(PASSWORD.CURRENT_PASSWORD, 'sandbox');
        await app.type(PASSWORD.NEW_PASSWORD, 'Larkspur7');
        await app.type(PASSWORD.REPEATED_PASSWORD, 'Larkspur7');
      },
      button: PASSWORD.SUBMIT_BUTTON,
      comeBack: openPassword,
      // This is 1 even when the customer reads the `refused` text: the first request has replaced
      // 'sandbox' with 'Larkspur7', so the current password in its repeat no longer fits.
      done: () => count(contact().password === 'Larkspur7'),
      shows: 'Your password has been updated.',
      unknown: /^We don’t know whether it was saved/,
      refused: /^Your current password is incorrect/,
    },
    {
      operations: ['BillingCommunicationPreference'],
      async prepare() {
        await openBillingPreferences();
        await app.press(BILLING.PRINT);
      },
      button: BILLING.SUBMIT,
      comeBack: openBillingPreferences,
      // Choosing print turns paperless bills off, so the trial needs a customer who starts with
      // them on. Otherwise this would be 1 before anything was sent.
      done: () => count(!preferences(sandbox.world, find('Alex')).hasPaperlessBills),
      shows: /next bill by post\.$/,
      unknown: /whether your billing preference was changed/,
    },
    {
      operations: ['UpdateMeterReadingReminderPreferences'],
      async prepare() {
        await openReminders();
        // The option itself is the button that sends, so nothing is pressed here. Waiting for it
        // matters because `press` skips a missing button silently.
        await screen.findByText('Every month');
      },
      button: 'Every month',
      comeBack: openReminders,
      // The period stands in for the count: monthly reminders must be stored as 1, and a customer
      // without reminders gives 0.
      done: () => preferences(sandbox.world, find('Alex')).readingReminders?.period ?? 0,
      shows: 'Email preferences updated',
      unknown: /whether your email preferences were changed/,
    },
    {
      operations: ['SubmitExternalHomeInsuranceRenewalDate'],
      isForm: true,
      async prepare() {
        await openRenewalDate();
        // Counting from today keeps the date ahead whenever the trial runs. '2031-03-07T09:00'
        // splits into year, month, day and a time that is ignored, and is typed as 07032031.
        const [year, month, day] = new Date(Date.now() + 200 * DAY).toISOString().split(/[-T]/);
        await app.type(RENEWAL.FIELD, `${day}${month}${year}`);
      },
      button: RENEWAL.SUBMIT,
      comeBack: openRenewalDate,
      // The API takes the same date twice, and nothing tells the app whether it has it.
      done: () => new Set(renewalDates(sandbox.world, find('Alex'))).size,
      shows: "Thank you. We'll be in touch as your renewal approaches.",
      unknown: 'Submit error. Try again...',
    },
    {
      operations: ['SaveCustomerFeedback'],
      isForm: true,
      async prepare() {
        await openFeedback();
        await app.type(FEEDBACK.DESCRIPTION, 'It says nothing about weekends');
      },
      button: FEEDBACK.SUBMIT,
      comeBack: openFeedback,
      // The API takes the same feedback twice, and nothing tells the app whether it has it.
      done: () => new Set(backOffice(sandbox.world).feedback.map(({ freetext }) => freetext)).size,
      shows: 'Your feedback has been successfully sent!',
      unknown: "We don't know whether your feedback was sent",
    },
    {
      operations: ['SendEmail'],
      isForm: true,
      async prepare() {
        await openMessage();
        await app.type(MESSAGE.TEXT_FIELD, 'How much is on my card?');
      },
      // Sending takes two steps, and only "Confirm" is pressed `times` times, since that is the
      // press that could send twice. With a function here `returnToButton` never fills the form
      // again, so the text must still be there after a failed attempt.
      async button(times) {
        await press(MESSAGE.SUBMIT);
        await press('Confirm', times);
      },
      comeBack: openMessage,
      // Equal messages count once, so a letter sent twice still gives 1. The trials that count
      // requests are the ones to notice it.
      done: () => new Set(backOffice(sandbox.world).letters.map(({ message }) => message)).size,
      shows: 'Your email has been sent.',
      unknown: /whether your email was sent/,
    },
    {
      operations: ['ResetPassword'],
      isForm: true,
      async prepare() {
        // The reset starts from the logged-out app, so the log-out must come before `openReset`
        // looks for its button.
        await act(logout);
        await openReset();
        await app.type(RESET.ACCOUNT_NUMBER, find('Alex').accountNumber);
        await app.type(RESET.EMAIL, find('Alex').email);
      },
      button: RESET.SUBMIT,
      comeBack: openReset,
      // The sandbox sends no such e-mail.
      done: () =>
        count(sandbox.log.list().some(({ name, status }) => name === 'ResetPassword' && status === 200)),
      shows: 'We have sent you an email with a link to reset your password.',
      unknown: /whether an email was sent/,
    },
  ],
  {
    TrackCustomer: 'sent in the background',
    SessionStore: 'sent in the background',
    UpdateInsurancePolicyAutoRenewal: 'a switch, tried in insurance.test.tsx',
    RegisterPushNotificationsToken: 'sent in the background',
    EnableAccountPushNotifications: 'a switch: every press counts',
    DisableAccountPushNotifications: 'a switch: every press counts',
  },
);
