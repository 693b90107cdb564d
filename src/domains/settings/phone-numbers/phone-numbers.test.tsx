/*
 * Runs the phone number screens inside the whole app against a sandbox server. The tests open a
 * screen, type a number, pass the check by code or password, and then look at the route, the texts
 * and the stored contact data. Faults and held requests in the sandbox bring about failures and
 * timing that a plain run wouldn't show. The helpers at the top carry the steps that several tests
 * share.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { contactData } from '@sandbox/identity/contact';
import { oneTimeCodes } from '@sandbox/identity/oneTimeCodes';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { MobileNumberIllustration } from '@/design-system/illustrations';

const app = testApp();
const { sandbox } = app;
/**
 * A function, so that the contact data is looked up at the time of each check, after the app may
 * have changed it.
 */
const alex = () => contactData(sandbox.world, sandbox.world.customers[0]!);
/**
 * The blur marks the field as touched. It has an act of its own, so that React has rendered the
 * new value by then.
 */
const type = async (id: string, value: string) => {
  const input = await screen.findByTestId(id);
  await act(async () => fireEvent.change(input, { target: { value } }));
  await act(async () => fireEvent.blur(input));
};
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name);

/**
 * Works only while the page that requests a code is open. The code is the first run of six digits
 * in the first text message, and a missing message makes the test fail here.
 */
async function enterCode() {
  await app.press('otp-request-submit');
  await screen.findByTestId('otp-verify-input');
  const [code] = /\d{6}/.exec(oneTimeCodes(sandbox.world).textMessages[0]!.text)!;
  await type('otp-verify-input', code!);
  await app.press('otp-verify-submit');
}

/**
 * Ends right after the submit, before the customer is verified, so each test chooses how to go on.
 */
async function openMobile(customer?: string) {
  await app.open({ customer });
  await app.go('SettingsMobileUpdate');
  await type('mobile-update-mobile-field', '+44 7700 900999');
  await app.press('mobile-update-submit-button');
}

test('a new mobile number needs a code to the old one, and giving up keeps the entry', async () => {
  await openMobile();
  await screen.findByTestId('otp-request-screen');
  // Several open screens have a "Close" button. The last one belongs to the code screen, which was
  // opened last.
  await act(async () => fireEvent.click(screen.getAllByLabelText('Close').at(-1)!));
  expect((await screen.findByTestId<HTMLInputElement>('mobile-update-mobile-field')).value).toBe(
    '+44 7700 900999',
  );
  // Giving up must not have sent anything. The second half then submits the same entry again
  // without typing it.
  expect(sent('ChangeMobile')).toHaveLength(0);

  await app.press('mobile-update-submit-button');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await enterCode();
  await screen.findByText('Mobile number updated');
  // The status text changes from "Updating mobile number" during the change, so the check is for
  // the last announcement.
  expect(announce).toHaveBeenLastCalledWith('Mobile number updated');
  // The entry "+44 7700 900999" is stored in its national form, with 0 in place of +44.
  expect(alex().mobile).toBe('07700 900999');
  await act(async () => fireEvent.click(screen.getAllByLabelText('Close').at(-1)!));
  await waitFor(() => expect(app.route()).toBe('Settings'));
});

test('the page for the code has the picture of the number change', async () => {
  // Rendered apart from the app as the reference. Comparing the inner markup leaves out the
  // attributes of the svg element itself, such as its size.
  const [picture] = render(<MobileNumberIllustration />).container.getElementsByTagName('svg');
  await openMobile();
  await app.press('otp-request-submit');
  const page = await screen.findByTestId('otp-verify-screen');
  expect(page.innerHTML).toContain(picture!.innerHTML);
});

test('a double press on the close button of the code screen doesn’t close the form too', async () => {
  await openMobile();
  await screen.findByTestId('otp-request-screen');
  const close = screen.getAllByLabelText('Close').at(-1)!;
  // Both clicks share one act, so the second comes before React has rendered the effect of the
  // first.
  await act(async () => {
    close.click();
    close.click();
  });
  expect(app.route()).toBe('SettingsMobileUpdate');
});

test('the form stays open if another code screen lies beneath it', async () => {
  await app.open();
  // This code screen is opened first and ends up beneath the form. The submit then opens another
  // one, and closing that must lead to the form, not past it to the first.
  await app.go('OTPRequest');
  await app.follow('qv://account/update-mobile');
  await type('mobile-update-mobile-field', '+44 7700 900999');
  await app.press('mobile-update-submit-button');
  await waitFor(() => expect(app.route()).toBe('OTPRequest'));
  await act(async () => fireEvent.click(screen.getAllByLabelText('Close').at(-1)!));
  expect(app.route()).toBe('SettingsMobileUpdate');
});

test('a failed change shows a message, leads to the settings, and keeps the number for a retry', async () => {
  sandbox.faults.add({ operation: 'ChangeMobile', kind: 'error', times: 1 });
  await openMobile();
  await enterCode();
  await screen.findByText('Mobile update failed.');
  await app.pressText('Ok');
  await waitFor(() => expect(app.route()).toBe('AccountSettings'));
  await app.go('SettingsMobileUpdate');
  const field = await screen.findByTestId<HTMLInputElement>('mobile-update-mobile-field');
  // The field shows the number without spaces and with a leading 0, not the text "+44 7700 900999"
  // that was typed.
  expect(field.value).toBe('07700900999');
});

test.each([
  ['fails', 'AccountSettings'],
  ['succeeds', 'ProcessingMobileUpdate'],
])('a change that %s behind the offline screen updates the screens beneath it', async (end, route) => {
  if (end === 'fails') sandbox.faults.add({ operation: 'ChangeMobile', kind: 'error' });
  // The request is held until the offline screen is in front, so the change is certain to end
  // behind it.
  const letGo = sandbox.faults.hold('ChangeMobile');
  await openMobile();
  await enterCode();
  await screen.findByText('Updating mobile number');
  act(() => phone.set({ isOffline: true }));
  await screen.findByText('No internet connection');
  letGo();
  await settled();
  if (end === 'fails') await app.pressText('Ok');
  // The end of the change must not remove the offline screen. ProcessingMobileUpdate leaves for
  // the settings only once it is in front again, which is why the route is checked a second time
  // after the press.
  expect(app.route()).toBe('NoInternetConnectionScreen');
  await app.press('no-internet-screen-ok');
  await waitFor(() => expect(app.route()).toBe(route));
  expect(screen.queryByText('Updating mobile number')).toBeNull();
});

test('after a log-out during a change, the next customer doesn’t see the number', async () => {
  // The request gets no answer, so the change is still running at the log-out.
  sandbox.faults.add({ operation: 'ChangeMobile', kind: 'never' });
  await openMobile();
  await enterCode();
  await screen.findByText('Updating mobile number');
  await act(logout);
  act(() => void logIn(sandbox, sandbox.world.customers[1]));
  await screen.findByTestId('dashboard-screen');
  await app.go('SettingsMobileUpdate');
  // Empty, although the first customer's number was never confirmed or refused.
  expect((await screen.findByTestId<HTMLInputElement>('mobile-update-mobile-field')).value).toBe('');
});

// There is no old number to which a code could go, so the password takes its place.
test('a customer without a mobile number is verified by password', async () => {
  await openMobile('Priya');
  await type('password-verification-password-field', 'sandbox');
  await app.press('password-verification-submit-button');
  await screen.findByText('Mobile number updated');
});

test('a customer’s first mobile number stays in the form if the stored one can’t be loaded', async () => {
  await app.open({ customer: 'Priya' });
  await app.go('OTPRequest');
  await screen.findByText('Update mobile & get code');
  // Added after the code screen has loaded, so that the first load succeeds and a later one fails.
  sandbox.faults.add({ operation: 'GetObfuscatedCustomerMobile', kind: 'error' });
  await app.press('otp-request-submit');
  await type('mobile-update-mobile-field', '07700 900999');
  await app.press('mobile-update-submit-button');
  await screen.findByText('Mobile update failed.');
  await app.pressText('Ok');
  // The form is still open and has the text as it was typed, spaces included.
  expect(screen.getByTestId<HTMLInputElement>('mobile-update-mobile-field').value).toBe('07700 900999');

  // Without the fault, the same entry gets as far as the password.
  sandbox.faults.clear();
  await app.press('mobile-update-submit-button');
  await screen.findByTestId('password-verification-password-field');
});

test('the form shows the landline number in groups, and saves nothing that is unchanged', async () => {
  // Stored with unusual spaces on purpose: the form has to regroup "02079 460018" as "020 7946
  // 0018", and must not take that for a change.
  alex().landline = '02079 460018';
  await app.open();
  await app.go('SettingsLandlineUpdate');
  const field = await screen.findByTestId<HTMLInputElement>('landline-update-landline-field');
  expect(field.value).toBe('020 7946 0018');
  const submit = screen.getByTestId('landline-update-submit-button');
  expect(submit.getAttribute('aria-disabled')).toBe('true');
});

test('a new landline number needs the password', async () => {
  await app.open();
  await app.go('SettingsLandlineUpdate');
  const submit = await screen.findByTestId<HTMLButtonElement>('landline-update-submit-button');
  expect(submit.disabled).toBe(true);
  // Numbers that are copied from an iPhone's contacts have invisible characters.
  await type('landline-update-landline-field', '\u202A020 7946 0123\u202C');
  await app.press('landline-update-submit-button');
  await type('password-verification-password-field', 'sandbox');
  await app.press('password-verification-submit-button');
  await screen.findByText('Your landline number has been updated.');
  // Just the spaces are removed before the comparison, so an invisible character left in the
  // stored number would fail the test.
  expect(alex().landline.replaceAll(' ', '')).toBe('02079460123');
});

test('a first mobile number leads back to the code that it was needed for, and closes no page that has opened meanwhile', async () => {
  await app.open({ customer: 'Priya' });
  await app.go('OTPRequest');
  await screen.findByText('Update mobile & get code');
  await app.press('otp-request-submit');
  await type('mobile-update-mobile-field', '+44 7700 900999');
  // Held before the submit, so that the link below can open its page while the change is running.
  const letGo = sandbox.faults.hold('ChangeMobile');
  await app.press('mobile-update-submit-button');
  await type('password-verification-password-field', 'sandbox');
  await app.press('password-verification-submit-button');
  await screen.findByText('Updating mobile number');
  await app.follow('qv://account/update-landline');
  letGo();
  await settled();
  // The finished change must leave the landline page in front. Going back from it then leads to
  // the code screen, because the callback waits until the processing screen is no longer covered.
  expect(app.route()).toBe('SettingsLandlineUpdate');
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe('OTPRequest'));
  await screen.findByTestId('otp-verify-input');
});
