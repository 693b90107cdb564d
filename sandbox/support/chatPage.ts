/*
 * Builds a whole chat web page on the server, with the agent's answers already in it, so the
 * conversation needs no further requests. For each request `chatPage` looks up an article per
 * keyword, `talk` writes the answers into the page's script as JSON, and `page` receives title,
 * style and body. In the browser the script picks an answer by keyword and reports the opening,
 * start and end of the chat to a surrounding React Native app, if there is one.
 */
import { page } from '../core/page';
import { escapeHtml, type Call } from '../core/service';
import { search } from './articles';

/**
 * Colours written as variables follow the dark mode that `chatPage` adds after these rules; fixed
 * ones, such as those of `li.mine`, stay the same in both modes.
 */
const STYLE = `
  body { padding: 0; } main { display: flex; flex-direction: column; height: 100vh; max-width: 640px; }
  ol { flex: 1; overflow: auto; margin: 0; padding: 16px; list-style: none; }
  li { width: fit-content; max-width: 80%; margin: 0 0 12px; padding: 12px 16px; border-radius: 16px 16px 16px 4px; background: var(--line); white-space: pre-wrap; }
  li.mine { margin-left: auto; border-radius: 16px 16px 4px; color: #fff; background: #550091; }
  form { display: flex; gap: 8px; padding: 12px 16px; border-top: 1px solid var(--line); }
  form input { flex: 1; margin: 0; } form button { width: auto; } header { padding: 8px 16px; text-align: right; }
  header button { width: auto; min-height: 40px; color: inherit; background: none; text-decoration: underline; }
`;

/** The page's script. It plays an agent who recommends support articles. */
const talk = (answers: Record<string, string>) => `
const list = document.querySelector('ol');
const say = (text, isMine) => {
  const line = document.createElement('li');
  line.textContent = text;
  if (isMine) line.className = 'mine';
  list.append(line);
  line.scrollIntoView();
};
const tell = (message) => window.ReactNativeWebView?.postMessage(message);
const answers = ${JSON.stringify(answers).replaceAll('<', '\\u003c')};
tell('chat_opened');
setTimeout(() => { say('Hello, you’re talking to Robin. How can I help?'); tell('chat_started'); }, 400);
document.querySelector('form').addEventListener('submit', (event) => {
  event.preventDefault();
  const input = event.target.elements.message;
  const text = input.value.trim();
  if (!text) return;
  say(text, true);
  input.value = '';
  const known = Object.keys(answers).find((word) => text.toLowerCase().includes(word));
  setTimeout(() => say(known ? answers[known] : 'Thank you, I’ll look into it. Could you tell me a little more?'), 700);
});
document.querySelector('header button').addEventListener('click', () => { tell('chat_ended'); tell('chat_closed'); });
`;

const answerTo = (word: string) => {
  // Takes the first article found. The word must find at least one, or reading `title` throws and
  // the page isn't built.
  const [article] = search(word);
  return `There’s an article that says it well: “${article!.title}”. Would you like me to go through it with you?`;
};

export function chatPage({ url }: Call) {
  const queue = url.searchParams.get('queueName') ?? '';
  const isDark = url.searchParams.get('theme') === 'dark';
  // Lower case is needed, because the script looks for these words in the message's lower-case
  // text. The first match in this order wins: “My meter and my bill” gets the answer for `bill`.
  const words = ['bill', 'meter', 'broadband', 'card', 'direct debit', 'boiler', 'moving'];
  const answers = Object.fromEntries(words.map((word) => [word, answerTo(word)]));
  return page({
    title: `Chat with ${queue}`,
    style: `${STYLE}${isDark ? ':root { --ink: #fff; --title: #fff; --line: #414141; --ground: #111; }' : ''}`,
    body: `<main><header><button type="button">End chat</button></header><ol aria-live="polite"></ol>
      <form><input name="message" aria-label="Your message to ${escapeHtml(queue)}" placeholder="Write a message" autocomplete="off"><button>Send</button></form></main>
      <script>${talk(answers)}</script>`,
  });
}
