/*
 * Builds the login page, with a filled-in form for the first customer and a form with a single
 * button for each of the others. All forms post to the address that carries the query of the page,
 * so the app's parameters are still there when the login succeeds. E-mails and passwords come from
 * `contactData`, so they stay right after a customer changes them.
 */
import { page } from '../core/page';
import { escapeHtml } from '../core/service';
import type { World } from '../core/world';
import { contactData } from './contact';

const STYLE = `
  label { margin: 0 0 24px; }
  .problem { padding: 16px; color: #1e0a46; background: #f25192; border-radius: 16px; }
  .others button { margin: 8px 0 0; padding: 12px 16px; text-align: left; font-weight: 400; color: inherit; background: none; border: 1px solid var(--line); border-radius: 16px; }
  .others b { display: block; font-weight: 600; }
  .others span { color: var(--soft); font-size: 14px; }
`;

/**
 * Without a `problem`, the page has no alert. The list of customers must not be empty, as the main
 * form needs the first one.
 */
export function loginPage(world: World, query: URLSearchParams, problem = '') {
  const [demo, ...others] = world.customers;
  // The query ends up inside an attribute, so it is escaped. The browser undoes that before it
  // posts the form.
  const action = `authorize?${escapeHtml(query.toString())}`;
  // The hidden fields have the same names as the inputs of the main form, so `logIn` treats a
  // click here like typed details.
  const rows = others.map(
    (customer) => `
      <form method="post" action="${action}">
        <input type="hidden" name="email" value="${escapeHtml(contactData(world, customer).email)}">
        <input type="hidden" name="password" value="${escapeHtml(contactData(world, customer).password)}">
        <button><b>${escapeHtml(`${customer.firstName} ${customer.lastName}`)}</b><span>${escapeHtml(customer.shows)}</span></button>
      </form>`,
  );
  const body = `<main>
  <h1>Log in to your account</h1>
  <p>${escapeHtml(demo!.shows)}</p>
  ${problem ? `<p class="problem" role="alert">${escapeHtml(problem)}</p>` : ''}
  <form method="post" action="${action}">
    <label>Email<input name="email" type="email" autocomplete="username" required value="${escapeHtml(contactData(world, demo!).email)}"></label>
    <label>Password<input name="password" type="password" autocomplete="current-password" required value="${escapeHtml(contactData(world, demo!).password)}"></label>
    <button id="log-in">Log in</button>
  </form>
  <a class="reset-link" href="forgotten">Forgotten your password?</a>
  ${others.length > 0 ? `<section class="others"><h2>Other customers</h2>${rows.join('')}</section>` : ''}
</main>`;
  return page({ title: 'Log in', style: STYLE, body });
}
