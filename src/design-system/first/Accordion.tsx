/*
 * Draws a list of titles that unfold their content. The list holds the id of the open item and
 * hands it down by context together with `toggle`; each item compares that id with its own, so
 * opening one closes the other without the items knowing of each other.
 */
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { ChevronRightSmallIcon } from '../icons';
import { makeStyles } from './makeStyles';
import { Pressable } from './Pressable';
import { Typography } from './Typography';

type OpenItem = { openId?: string; toggle: (id: string) => void };

/**
 * An item outside an `Accordion` gets this default: it stays closed and ignores presses.
 */
const OpenItemContext = createContext<OpenItem>({ toggle: () => {} });

/** A list of items of which one at a time is open: the one pressed last, or the one that `expandedId` names later. */
export function Accordion({ children, expandedId }: { children: ReactNode; expandedId?: string }) {
  // Keeps the `expandedId` that was current at the press, which shows later whether the press is
  // still the latest word.
  const [pressed, setPressed] = useState({ openId: expandedId, expandedId });
  // A changed `expandedId` wins over an older press, without an effect or a second render. With
  // "a" given and "b" pressed, "b" is open; when "c" is then given, the stored "a" no longer
  // matches and "c" opens.
  const openId = pressed.expandedId === expandedId ? pressed.openId : expandedId;
  const openItem = useMemo(
    () => ({
      openId,
      // Pressing the open item stores undefined, which closes it and leaves none open.
      toggle: (id: string) => setPressed({ openId: id === openId ? undefined : id, expandedId }),
    }),
    [openId, expandedId],
  );
  return <OpenItemContext value={openItem}>{children}</OpenItemContext>;
}

type ItemProps = { id: string; title: string; testID?: string; children: ReactNode };

/**
 * The content is mounted only while the item is open, so state inside it is lost on closing. Ids
 * must be unique within a list, or items that share one open together.
 */
export function AccordionItem({ id, title, testID, children }: ItemProps) {
  const { openId, toggle } = useContext(OpenItemContext);
  const expanded = openId === id;
  const styles = useStyles({ expanded });
  return (
    <View style={styles.item}>
      <Pressable testID={testID} aria-expanded={expanded} style={styles.header} onPress={() => toggle(id)}>
        <Typography variant="bodyHighlight" style={styles.title}>
          {title}
        </Typography>
        <View style={styles.chevron}>
          <ChevronRightSmallIcon color={styles.icon.color} />
        </View>
      </Pressable>
      {expanded && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const useStyles = makeStyles(({ accordion, spacing }, { expanded }: { expanded: boolean }) => ({
  item: { borderBottomWidth: 1, borderColor: accordion.outline },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: 56,
    paddingVertical: spacing(1),
  },
  title: { flex: 1, color: (expanded ? accordion.expanded : accordion).title.text },
  chevron: { transform: [{ rotate: expanded ? '90deg' : '0deg' }] },
  icon: { color: accordion.icon },
  content: { paddingBottom: spacing(2) },
}));
