/*
 * Serves the web pages and files around customer support: uploads, a back-office page, the chat,
 * video players and help pictures. `supportService` maps each path to its handler. `upload` puts
 * files into `backOffice(world)` under a new reference, the `sendEmail` mutation attaches them to
 * letters by that reference, and `mailboxes` and `file` read both from the same store.
 */
import { randomUUID } from 'node:crypto';
import { page } from '../core/page';
import { escapeHtml, html, json, type Call, type Service } from '../core/service';
import { sessions } from '../identity/sessions';
import { chatPage } from './chatPage';
import { backOffice } from './data';
import { picture } from './pictures';

/** Stores the attachments of an e-mail and returns a reference for each. */
async function upload({ world, request }: Call) {
  // Checked before the body is read, so a request without a session is refused without parsing its
  // files.
  if (!sessions(world).of(request)) return json({ message: 'Log in first' }, { status: 401 });
  // A form field can also hold plain text, which has no name, type or bytes to store; such parts
  // are left out.
  const files = (await request.formData()).getAll('attachments').filter((part) => part instanceof File);
  // All files are read before the first is stored. If reading one fails, none of the request's
  // files is kept.
  const uploaded = await Promise.all(
    files.map(async (file) => ({
      reference: randomUUID(),
      fileName: file.name,
      mimeType: file.type,
      bytes: new Uint8Array(await file.arrayBuffer()),
    })),
  );
  for (const one of uploaded) backOffice(world).uploads.set(one.reference, one);
  // Returns everything but the bytes, in the order of the files sent. The app needs the references
  // for `sendEmail`.
  return json(uploaded.map(({ reference, fileName, mimeType }) => ({ reference, fileName, mimeType })));
}

const STYLE = `article { margin: 0 0 16px; padding: 16px; border: 1px solid var(--line); border-radius: 16px; }
  article h2 { margin: 4px 0 8px; } small { color: var(--soft); } article p { white-space: pre-wrap; }`;

function mailboxes({ world }: Call) {
  const { letters, uploads, feedback } = backOffice(world);
  // Relies on `sendEmail` having refused unknown references, and on uploads staying in the map as
  // long as their letters. The links are relative, so from `/back-office` they lead to
  // `/back-office/files/…`.
  const files = (references: string[]) =>
    references
      .map((reference) => uploads.get(reference)!)
      .map(
        ({ reference, fileName }) =>
          `<li><a href="back-office/files/${reference}">${escapeHtml(fileName)}</a></li>`,
      )
      .join('');
  // The page is put together as text, so what customers write has to pass `escapeHtml`, or a `<`
  // in a message would start a tag. A new field needs the same.
  const letter = (one: (typeof letters)[number]) => `<article>
    <small>To ${escapeHtml(one.mailbox)}, from ${escapeHtml(one.from)}</small>
    <h2>${escapeHtml(`${one.topic}: ${one.subject}`)}</h2><p>${escapeHtml(one.message)}</p><ul>${files(one.attachments)}</ul></article>`;
  const said = (one: (typeof feedback)[number]) =>
    `<article><small>About article ${escapeHtml(one.article)}</small><h2>${escapeHtml(one.feedback)}</h2><p>${escapeHtml(one.freetext ?? '')}</p></article>`;
  // Loads itself again every 3 seconds, so new letters appear without a click. An empty list joins
  // to an empty string, which is why `||` brings up the notes for no entries.
  return page({
    title: 'Back office',
    style: STYLE,
    head: '<meta http-equiv="refresh" content="3">',
    body: `<main><h1>What customers have written</h1>${letters.map(letter).join('') || '<p>Nothing yet.</p>'}
      <h2>Feedback on articles</h2>${feedback.map(said).join('') || '<p>None yet.</p>'}</main>`,
  });
}

function file({ world, params }: Call) {
  const found = backOffice(world).uploads.get(params.reference!);
  if (!found) return new Response('There is no such file', { status: 404 });
  return new Response(found.bytes, {
    headers: {
      'content-type': found.mimeType,
      // The file may be harmful, so the browser must download it and not open it.
      'content-disposition': 'attachment',
      'x-content-type-options': 'nosniff',
    },
  });
}

/** Plays the video players of other sites. It shows no video, but reports that one is playing. */
const player = ({ params }: Call) =>
  html(`<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1">
<style>body { margin: 0; height: 100vh; display: grid; place-items: center; background: linear-gradient(135deg, #550091, #22b8c9) }
button { width: 72px; height: 72px; border: 0; border-radius: 50%; font-size: 28px; color: #550091; background: #fff }</style>
<button aria-label="Play video ${escapeHtml(params.id!)}" onclick="this.textContent = this.textContent === '▶' ? '❚❚' : '▶'; if (this.textContent !== '▶') parent.postMessage(JSON.stringify({ event: 'infoDelivery', info: { playerState: 1 } }), '*')">▶</button>`);

/**
 * A segment with a colon reaches the handler in `params`: `/help-pictures/dark/bill` gives the
 * mode `dark` and the name `bill`. Both video paths share one player, so they send the same
 * message on play.
 */
export const supportService: Service = {
  name: 'support',
  routes: [
    { path: '/UploadAttachments', method: 'POST', handle: upload },
    { path: '/back-office', handle: mailboxes },
    { path: '/back-office/files/:reference', handle: file },
    { path: '/webchat', handle: chatPage },
    { path: '/vimeo/video/:id', handle: player },
    { path: '/youtube/embed/:id', handle: player },
    {
      path: '/help-pictures/:mode/:name',
      handle: ({ params }) => {
        const image = picture(params.name!, params.mode!);
        if (!image) return new Response('There is no such picture', { status: 404 });
        // Copies the bytes, so the response doesn't share memory with the buffer that `picture`
        // keeps. The header for all origins lets pages from elsewhere read the image.
        return new Response(new Uint8Array(image), {
          headers: { 'content-type': 'image/png', 'access-control-allow-origin': '*' },
        });
      },
    },
  ],
};
