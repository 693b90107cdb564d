import { page } from '../core/page';
import { escapeHtml } from '../core/service';
import type { World } from '../core/world';

const STYLE = `
  label { display: block; margin: 0 0 16px; font-weight: 500; }
  input { display: block; width: 100%; height: 48px; margin-top: 6px; padding: 0 12px; font: inherit; color: inherit; background: transparent; border: 1px solid var(--line); border-radius: 8px; }
  button { width: 100%; min-height: 48px; font: inherit; font-weight: 600; color: #fff; background: var(--act); border: 0; border-radius: 24px; }
  .problem { padding: 12px; color: #8a1538; background: #fde7ee; border-radius: 8px; }
  .others button { margin: 8px 0 0; padding: 10px 14px; text-align: left; font-weight: 400; color: inherit; background: transparent; border: 1px solid var(--line); border-radius: 12px; }
  .others b { display: block; }
  .others span { color: var(--soft); font-size: 14px; }
`;

export function loginPage(world: World, query: URLSearchParams, problem = '') {
  const [demo, ...others] = world.customers;
  const action = `/authorize?${escapeHtml(query.toString())}`;
  const rows = others.map(
    (customer) => `
      <form method="post" action="${action}">
        <input type="hidden" name="email" value="${escapeHtml(customer.email)}">
        <input type="hidden" name="password" value="${escapeHtml(customer.password)}">
        <button><b>${escapeHtml(`${customer.firstName} ${customer.lastName}`)}</b><span>${escapeHtml(customer.shows)}</span></button>
      </form>`,
  );
  const body = `<main>
  <h1>Log in to your account</h1>
  <p>${escapeHtml(demo!.shows)}</p>
  ${problem ? `<p class="problem" role="alert">${escapeHtml(problem)}</p>` : ''}
  <form method="post" action="${action}">
    <label>Email<input name="email" type="email" autocomplete="username" required value="${escapeHtml(demo!.email)}"></label>
    <label>Password<input name="password" type="password" autocomplete="current-password" required value="${escapeHtml(demo!.password)}"></label>
    <button id="log-in">Log in</button>
  </form>
  <a class="reset-link" href="/forgotten">Forgotten your password?</a>
  ${others.length > 0 ? `<section class="others"><h2>Other customers</h2>${rows.join('')}</section>` : ''}
</main>`;
  return page({ title: 'Log in', style: STYLE, body });
}
