/*
 * Checks the rules for what an article may contain and open: which elements the parser keeps,
 * which addresses count as links, how values are escaped and how pictures are fitted. The tests
 * call plain functions and draw nothing.
 */
import { getOptimalImageSize } from './imageSize';
import { parseArticle } from './parseArticle';
import { isLink, parseDataParams, vimeoPage, youtubePage } from './htmlRules';

/**
 * `JSON.stringify` omits keys whose value is undefined, so the expected texts need only tags and
 * children.
 */
const write = (html: string) =>
  JSON.stringify(parseArticle(html), (key, value) => (key === 'attributes' ? undefined : value));

test.each([
  ['a script', '<script>steal()</script>'],
  ['a frame', '<iframe src="https://evil.example"></iframe>'],
  ['a form', '<form><input name="password"><button>Log in</button></form>'],
  ['a drawing with a script', '<svg onload="steal()"><text>QV</text></svg>'],
  ['a style', '<style>p { position: fixed }</style>'],
  ['a comment', '<!-- <p>hidden</p> -->'],
])('%s is removed with its content', (_, html) => expect(parseArticle(html)).toEqual([]));

test('an unknown element leaves its text, even in broken markup', () => {
  // Neither `section` nor `font` is an allowed element, so their children move up a level. The
  // parser closes the open `p` itself, and the two texts stay separate strings.
  expect(write('<section><p>One <font>two</font></section>')).toBe('[{"tag":"p","children":["One ","two"]}]');
});

test('table cells stay separate, and a picture keeps its link', () => {
  expect(write('<table><tr><th>Monday</th><td>8am</td></tr></table>')).toContain(
    '"th","children":["Monday"]',
  );
  expect(write('<a href="https://example.com"><img src="a.png"></a>')).toContain('"tag":"a"');
});

test.each([
  ['https://example.com', true],
  ['mailto:help@example.com', true],
  ['tel:105', true],
  ['qv://support/home', true],
  ['javascript:alert(1)', false],
  ['intent://pay#Intent;end', false],
  ['/relative', false],
  [undefined, false],
])('whether %s is a link: %s', (address, is) => expect(isLink(address)).toBe(is));

test('values from an article are escaped in addresses, and are texts in parameters', () => {
  expect(vimeoPage('../1?a=b')).toMatch(/\/video\/\.\.%2F1%3Fa%3Db$/);
  expect(youtubePage('a&b')).toMatch(/\/watch\?v=a%26b$/);
  // `id` is missing from the result because it doesn't start with `data-`.
  expect(parseDataParams({ 'data-screen': 'SupportArticle', 'data-article-id': '42', id: 'x' })).toEqual({
    screen: 'SupportArticle',
    articleId: '42',
  });
});

// In a width of 343 the height is 343 * 300 / 600 = 171.5. A width of 700 doesn't enlarge the
// picture, and 0 means that there is no limit.
test.each([
  [600, 300, 343, { width: 343, height: 171.5 }],
  [600, 300, 700, { width: 600, height: 300 }],
  [600, 300, 0, { width: 600, height: 300 }],
])('a picture of %s by %s, shown in a width of %s', (width, height, room, size) =>
  expect(getOptimalImageSize(width, height, room)).toEqual(size),
);
