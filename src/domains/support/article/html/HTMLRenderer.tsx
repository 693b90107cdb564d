/*
 * Draws the tree from `parseArticle` as native views. `HTMLRenderer` shares the handlers, the
 * width and the styles through a context. `Blocks` splits a list of nodes into lines of text and
 * block elements; `Line` and `Inline` draw the text, while `Block` draws the rest and returns to
 * `Blocks` for nested content. Addresses of links and pictures have to pass `isLink` or
 * `isPicture` here before they are used.
 */
import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { View } from 'react-native';
import { Text as NativeText, type TextStyle } from 'react-native';
import { BulletsListRaw } from '@/components/bullets';
import { BubbleKit } from '@/components/bubble-kit';
import { useColumnWidth } from '@/design-system/column';
import { Button, Pressable, useTheme } from '@/design-system/first';
import { Box } from '@/design-system/second';
import { getArticleTagStyles } from './articleTagsStyles';
import { OptimalSizedImage } from './OptimalSizedImage';
import { type ArticleElement, type ArticleNode, isInline, parseArticle } from './parseArticle';
import { isLink, isPicture, parseDataParams } from './htmlRules';
import { Vimeo, Youtube } from './Videos';

type Actions = {
  onLinkPress: (href: string) => void;
  onCTAButtonPress: (href: string) => void;
  onVideoPlay: (url: string) => void;
  /** Opens a screen of the app. */
  navigateTo: (screen: string, params: Record<string, string>) => void;
};

type Context = Actions & { width: number; styles: ReturnType<typeof getArticleTagStyles> };
const ArticleContext = createContext<Context | null>(null);
/**
 * The `!` holds because the components that call this are drawn below the provider in
 * `HTMLRenderer`. Elsewhere the context would be null, and reading a field from it would throw.
 */
const useArticle = () => useContext(ArticleContext)!;

/** Renders a help article as native views. `parseArticle` has the list of allowed elements. */
export function HTMLRenderer({ html, ...actions }: Actions & { html: string }) {
  const theme = useTheme();
  const width = useColumnWidth() - 32;
  // The tree and the styles are kept separately: a new theme rebuilds the styles without parsing
  // the HTML again.
  const nodes = useMemo(() => parseArticle(html), [html]);
  const styles = useMemo(() => getArticleTagStyles(theme), [theme]);
  return (
    <ArticleContext value={{ ...actions, width, styles }}>
      <Box p="$4">
        <Blocks nodes={nodes} />
      </Box>
    </ArticleContext>
  );
}

/** Text between two blocks becomes a paragraph. */
function Blocks({ nodes, style }: { nodes: readonly ArticleNode[]; style?: TextStyle }) {
  // Neighbouring inline nodes share a group, and a block has one to itself. The text "Hi ", a `b`,
  // a `p` and the text "Bye" give three groups: "Hi " with the `b`, then the `p`, then "Bye".
  const groups: ArticleNode[][] = [];
  let isLine = false;
  for (const node of nodes) {
    // `isLine` is true only after an inline node, so a last group exists here and holds inline
    // nodes.
    if (isInline(node) && isLine) groups.at(-1)!.push(node);
    else groups.push([node]);
    isLine = isInline(node);
  }
  // The first node speaks for its whole group. Strings are always inline, so a group that isn't
  // inline holds an element, which makes the cast below valid.
  return groups.map((group, place) =>
    isInline(group[0]!) ? (
      <Line key={place} nodes={group} style={style} />
    ) : (
      <Block key={place} element={group[0] as ArticleElement} />
    ),
  );
}

/**
 * Looks through all levels, so an empty `b` or a lone `br` doesn't count as text.
 */
const hasText = (node: ArticleNode): boolean =>
  typeof node === 'string' ? node.trim() !== '' : node.children.some(hasText);

function Line({ nodes, style }: { nodes: readonly ArticleNode[]; style?: TextStyle }) {
  const { styles } = useArticle();
  // The white space between two blocks in the HTML arrives as a text node. Without this check it
  // would become an empty paragraph with a margin.
  if (!nodes.some(hasText)) return null;
  return <NativeText style={[styles.p, style]}>{nodes.map(drawInline)}</NativeText>;
}

const drawInline = (node: ArticleNode, place: number): ReactNode =>
  typeof node === 'string' ? node : <Inline key={place} element={node} />;

const BOLD: TextStyle = { fontFamily: 'WorkSans-SemiBold', fontWeight: '600' };
/**
 * Inline tags without an entry, such as `span` or `sub`, get no style of their own and look like
 * the text around them.
 */
const emphasis: Record<string, TextStyle> = {
  b: BOLD,
  strong: BOLD,
  em: { fontStyle: 'italic' },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
};

function Inline({ element: { tag, attributes, children } }: { element: ArticleElement }) {
  const { styles, onLinkPress } = useArticle();
  if (tag === 'br') return '\n';
  const texts = children.map(drawInline);
  const { href } = attributes;
  if (tag !== 'a') return <NativeText style={emphasis[tag]}>{texts}</NativeText>;
  // A refused or missing address costs the element its link, but its text stays. After this check
  // `href` is set.
  if (!isLink(href)) return texts;
  return (
    <NativeText role="link" style={styles.a} onPress={() => onLinkPress(href!)}>
      {texts}
    </NativeText>
  );
}

/**
 * "120px" gives 120. A missing value or "auto" gives 0, and if either side is 0, `getImageSize`
 * measures the picture itself.
 */
const wholeNumber = (text = '') => Number.parseInt(text, 10) || 0;

type BlockProps = { element: ArticleElement };

/**
 * The level picks the style and is also announced as the heading level. `h1` shares level 2, and
 * `h5` and `h6` share level 4, because the styles only go from `h2` to `h4`.
 */
const headings = { h1: 2, h2: 2, h3: 3, h4: 4, h5: 4, h6: 4 } as const;

function Block({ element }: BlockProps) {
  const { styles, width, onLinkPress, onVideoPlay } = useArticle();
  const { tag, attributes, children } = element;
  if (tag in headings) {
    const level = headings[tag as keyof typeof headings];
    return (
      <NativeText role="heading" aria-level={level} maxFontSizeMultiplier={1.5} style={styles[`h${level}`]}>
        {children.map(drawInline)}
      </NativeText>
    );
  }
  switch (tag) {
    case 'ul':
      return (
        <Box mr="$10" mb="$2">
          <BulletsListRaw
            elements={itemsOf(element).map((item, place) => (
              <Item key={place} item={item} />
            ))}
          />
        </Box>
      );
    case 'ol':
      // The numbers are drawn as text from the place among the items, so the first one reads "1)".
      // The flexible view beside the number lets long items wrap next to it, not below it.
      return (
        <View role="list">
          {itemsOf(element).map((item, place) => (
            <View key={place} role="listitem" style={{ flexDirection: 'row' }}>
              <NativeText style={[styles.li, { marginRight: 8 }]}>{place + 1})</NativeText>
              <View style={{ flex: 1 }}>
                <Item item={item} />
              </View>
            </View>
          ))}
        </View>
      );
    case 'img':
      if (!isPicture(attributes.src)) return null;
      return (
        <OptimalSizedImage
          uri={attributes.src!}
          alt={attributes.alt}
          maxWidth={width}
          width={wholeNumber(attributes.width)}
          height={wholeNumber(attributes.height)}
          style={styles.img}
        />
      );
    case 'bubblelink':
      return <BubbleLink element={element} />;
    case 'ctabutton':
      return <CTAButton element={element} />;
    case 'ctaoutlinebutton':
      return <CTAButton element={element} isOutlined />;
    case 'vimeo':
      return attributes.id ? <Vimeo id={attributes.id} onPlay={onVideoPlay} /> : null;
    case 'youtube':
      return attributes.id ? <Youtube id={attributes.id} onPlay={onVideoPlay} /> : null;
    case 'hr':
      return null;
    // An `a` gets here only if it contains a block, such as a picture, since `isInline` is false
    // for it then. All of its content becomes one pressable area. Links within text are drawn by
    // `Inline`.
    case 'a':
      if (!isLink(attributes.href)) return <Blocks nodes={children} />;
      return (
        <Pressable role="link" onPress={() => onLinkPress(attributes.href!)}>
          <Blocks nodes={children} />
        </Pressable>
      );
    // Containers such as `p`, `div` and table cells have no look of their own. They still separate
    // text, because each one starts new lines.
    default:
      return <Blocks nodes={children} />;
  }
}

/**
 * Drops whatever isn't an `li`, including the white space between items, which would otherwise get
 * a bullet or number.
 */
const itemsOf = ({ children }: ArticleElement) =>
  children.flatMap((child) => (typeof child !== 'string' && child.tag === 'li' ? child : []));

const Item = ({ item }: { item: ArticleElement }) => <Blocks nodes={item.children} />;

const textOf = (node: ArticleNode): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

function BubbleLink({ element }: BlockProps) {
  const { navigateTo } = useArticle();
  const params = parseDataParams(element.attributes);
  // For `data-screen="SupportArticle"` and `data-article-id="42"`, the parameters are `screen` and
  // `articleId`, and `screen` is passed on among them. Without a screen the row has no press
  // handler.
  const { screen } = params;
  return (
    <BubbleKit.Container.Grouped>
      <BubbleKit.Row.Navigate
        title={textOf(element).trim()}
        onPress={screen ? () => navigateTo(screen, params) : undefined}
      />
    </BubbleKit.Container.Grouped>
  );
}

function CTAButton({ element, isOutlined = false }: BlockProps & { isOutlined?: boolean }) {
  const { onCTAButtonPress } = useArticle();
  const { title, href } = element.attributes;
  // The label comes from the `title` attribute, not from the element's content. Without a label or
  // an allowed address, no button is drawn.
  if (!title || !isLink(href)) return null;
  return (
    <Box my={isOutlined ? '$2' : '$6'}>
      <Button
        testID="CTA-BUTTON"
        type="secondary"
        mode={isOutlined ? 'outlined' : 'contained'}
        onPress={() => onCTAButtonPress(href!)}
      >
        {title}
      </Button>
    </Box>
  );
}
