/*
 * Turns the blocks of a troubleshooting page into components. A block carries no tag: the keys it
 * has decide how it is drawn, and its options and feedback lead on through `follow`, which turns a
 * target into a press handler. Navigation goes through `RootNavigation` and not through a hook, so
 * handlers can be made anywhere in the rendering, also inside loops and conditions. Nothing here
 * keeps state, but the feedback section that a block may show does.
 */
import { CommonActions } from '@react-navigation/native';
import { View } from 'react-native';
import { RootNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { DotBulletPoint } from '@/components/bullets';
import { ColorfulHeading } from '@/components/display';
import { useColumnWidth } from '@/design-system/column';
import { Alert, Button, DynamicValue, makeDynamicStyles, Pressable, Typography } from '@/design-system/first';
import { InformationMediumContainedIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { SupportRoutes } from '@/domains/support/routeNames';
import { FeedbackSection } from './FeedbackSection';
import type { Block, Option, Target } from './page';

/**
 * Called while rendering, it returns the handler and navigates only when that is pressed. The
 * `route` key tells the two kinds of target apart, so an article target must not have one. For an
 * article the target itself serves as the route's params.
 */
export const follow = (target: Target) => () =>
  'route' in target
    ? RootNavigation.open(target.route, target.params)
    : // `RootNavigation.open` would return to an article that is already open beneath the questions.
      RootNavigation.dispatch(CommonActions.navigate(SupportRoutes.SupportArticle, target));

/**
 * The place in the list serves as the key, which suits lists that don't change while shown. The
 * blocks come without a wrapper, so the gaps between them are up to the parent.
 */
export const Blocks = ({ blocks }: { blocks: readonly Block[] }) =>
  blocks.map((block, place) => <OneBlock key={place} block={block} />);

function OneBlock({ block }: { block: Block }) {
  const styles = useStyles();
  // Read for each kind of block, though only pictures use it: a hook can't come after the early
  // returns below. In a column 390 wide, a picture may be at most 358 wide.
  const room = useColumnWidth() - 32;
  if ('heading' in block) return <ColorfulHeading size="h4">{block.heading}</ColorfulHeading>;
  // The space after the lead-in is part of the bold text and keeps it apart from the words that
  // follow. `isBold` applies to the whole paragraph instead.
  if ('text' in block) {
    return (
      <Typography variant={block.isBold ? 'bodyHighlight' : 'body'}>
        {block.leadIn && <Typography variant="bodyHighlight">{block.leadIn} </Typography>}
        {block.text}
      </Typography>
    );
  }
  // The text is the key, so a list can't hold the same bullet twice.
  if ('bullets' in block) {
    return (
      <View role="list" style={styles.list}>
        {block.bullets.map((text) => (
          <View key={text} role="listitem">
            <DotBulletPoint text={text} />
          </View>
        ))}
      </View>
    );
  }
  if ('notice' in block) return <Alert icon>{block.notice}</Alert>;
  if ('hint' in block) {
    return (
      <View style={styles.hint}>
        <InformationMediumContainedIcon />
        <Typography style={styles.hintText}>{block.hint}</Typography>
      </View>
    );
  }
  // Exactly one of the two props is passed, so a "No" either shows the contact options in place or
  // offers a button to the target.
  if ('feedback' in block) {
    return block.feedback === 'contact' ? (
      <FeedbackSection showContactUsInfo />
    ) : (
      <FeedbackSection showNextButtonCTA={follow(block.feedback)} />
    );
  }
  if ('options' in block) return <Options {...block} />;
  // What is left is a picture, so a new kind of block needs its own test above this line. The
  // capital letter matters: JSX takes a lowercase name for a built-in element.
  const { picture: Picture, caption, note } = block;
  return (
    <View style={styles.picture}>
      <Picture style={{ maxWidth: room }} />
      {caption && <Typography variant="bodyHighlight">{caption}</Typography>}
      {note && <Typography variant="small">{note}</Typography>}
    </View>
  );
}

/**
 * Labels are the keys, so they must differ within a block. Only rows pass on `testID`, and only
 * tiles and lights draw `picture`.
 */
function Options({ options, as }: Extract<Block, { options: unknown }>) {
  const styles = useStyles();
  if (as === 'rows') {
    return (
      <BubbleKit.Container.Spaced>
        {options.map(({ label, to, testID }) => (
          <BubbleKit.Row.Navigate key={label} testID={testID} title={label} onPress={follow(to)} />
        ))}
      </BubbleKit.Container.Spaced>
    );
  }
  return (
    <View style={as === 'tiles' ? styles.tiles : styles.list}>
      {options.map((option) =>
        as === 'buttons' ? (
          <Button key={option.label} mode="outlined" onPress={follow(option.to)}>
            {option.label}
          </Button>
        ) : as === 'lights' ? (
          <Light key={option.label} {...option} />
        ) : (
          <Tile key={option.label} {...option} />
        ),
      )}
    </View>
  );
}

/** An option with a picture and its name. */
function Tile({ label, to, picture: Picture }: Option) {
  const styles = useStyles();
  return (
    <Pressable role="button" style={styles.tile} onPress={follow(to)}>
      <View style={[styles.frame, styles.ground]}>{Picture && <Picture height={118} />}</View>
      <Typography variant="bodyHighlight" textAlign="center">
        {label}
      </Typography>
    </Pressable>
  );
}

/**
 * Here the frame itself is the button and the label sits inside it, whereas a tile has its label
 * below the frame.
 */
function Light({ label, to, picture: Picture }: Option) {
  const styles = useStyles();
  return (
    <Pressable role="button" style={[styles.frame, styles.light]} onPress={follow(to)}>
      {Picture && <Picture />}
      <Typography style={styles.hintText}>{label}</Typography>
    </Pressable>
  );
}

/**
 * A tile starts at 140 wide and grows. A row 358 wide can't hold three, which need 420 before
 * gaps, but takes two if the gap is at most 78.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  hint: { flexDirection: 'row', gap: spacing(1.5) },
  hintText: { flex: 1 },
  picture: { alignSelf: 'center', alignItems: 'center', gap: spacing(1) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(2) },
  list: { gap: spacing(2) },
  tile: { flexGrow: 1, flexBasis: 140, gap: spacing(1) },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing(1.5),
    borderWidth: 2,
    borderRadius: 12,
    borderColor: DynamicValue(colors.purple75, colorsDark.grey300),
    overflow: 'hidden',
  },
  // The colour behind the pictures of the sockets, so that they fill their tiles.
  ground: { backgroundColor: DynamicValue(colors.purple75, colorsDark.purple100) },
  light: { flexDirection: 'row', gap: spacing(2) },
}));
