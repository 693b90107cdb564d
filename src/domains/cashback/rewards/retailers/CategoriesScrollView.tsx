/*
 * Shows the categories as a row of pills and moves the chosen one towards the middle. Layout
 * events store the row's width and the middle of each pill in refs, which cause no new render, and
 * an effect reads them when the selection changes. The parent owns the selection, so a press only
 * reports the label.
 */
import { useEffect, useRef, type ComponentType } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { makeStyles, Pill } from '@/design-system/first';
import { HeartIcon, PrizeIcon, type IconProps } from '@/design-system/icons';
import { ALL, FAVOURITES, NEW } from './partners';

export const TEST = { SCREEN: 'CATEGORIES_SCROLL_VIEW' };

/**
 * Partial, because the partners' own categories have no icon and their lookup gives undefined.
 */
const ICONS: Partial<Record<string, ComponentType<IconProps>>> = {
  [NEW]: PrizeIcon,
  [FAVOURITES]: HeartIcon,
};

const capitalise = (label: string) => label.charAt(0).toUpperCase() + label.slice(1);

type Props = {
  /** The partners' own categories. */
  categories: readonly string[];
  /**
   * Compared with the raw labels, not the capitalised ones on the pills, so the case must match.
   */
  selected: string;
  onCategorySelected: (category: string) => void;
};

/** A row with a pill for each category. It scrolls the selected one to the centre. */
export function CategoriesScrollView({ categories, selected, onCategorySelected }: Props) {
  const styles = useStyles();
  const row = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  const middles = useRef(new Map<string, number>());
  useEffect(() => {
    const middle = middles.current.get(selected);
    // Does nothing for a pill that hasn't been measured. In a row 360 wide, a middle at 500
    // scrolls to 320, while one at 100 would give -80 and becomes 0.
    if (middle) row.current?.scrollTo({ x: Math.max(0, middle - width.current / 2), animated: true });
  }, [selected]);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="radiogroup"
      aria-label="Category"
      testID={TEST.SCREEN}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      style={styles.bar}
      contentContainerStyle={styles.pills}
    >
      {[ALL, NEW, FAVOURITES, ...categories].map((label) => {
        // The label is both the React key and the key in `middles`, so a partner's category must
        // differ from the three fixed ones.
        const active = label === selected;
        const Icon = ICONS[label];
        return (
          <Pill
            key={label}
            label={capitalise(label)}
            active={active}
            icon={Icon && <Icon size={16} color={active ? styles.active.color : styles.icon.color} />}
            testID={`CATEGORY-${label.toUpperCase()}${active ? '-ACTIVE' : ''}`}
            onPress={() => onCategorySelected(label)}
            onLayout={({ nativeEvent: { layout } }) =>
              middles.current.set(label, layout.x + layout.width / 2)
            }
          />
        );
      })}
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows to fill its parent unless `flexGrow` is 0. `icon` and `active` are never
 * applied as styles, only their colours are read.
 */
const useStyles = makeStyles((theme) => ({
  bar: { flexGrow: 0, backgroundColor: theme.colors.surface },
  pills: { gap: theme.spacing(1), paddingHorizontal: theme.spacing(2), paddingVertical: theme.spacing(1) },
  icon: { color: theme.pill.label },
  active: { color: theme.pill.active.label },
}));
