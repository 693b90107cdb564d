/*
 * Renders a sheet with a title, a scrolling list of radio options and a button below it. It holds
 * no choice of its own: the caller passes `visible` and `value`, and has to change them in answer
 * to `onClose` and `onChange`. A press on an option goes to `onChange` alone, so the sheet stays
 * until the cross, the button or a dismissal of the sheet calls `onClose`.
 */
import type { ComponentProps } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { ActionSheet } from '@/components/action-sheet';
import {
  Button,
  DynamicValue,
  makeDynamicStyles,
  palette,
  Pressable,
  Typography,
} from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { arrowKeys } from '@/design-system/keys';

/**
 * `String(value)` is the React key of an option, so values have to differ as text too: 1 and '1'
 * would clash, and so would two plain objects.
 */
type Option<Value> = { label: string; value: Value };

export type Choice<Value> = {
  options: Option<Value>[];
  /**
   * Compared with `===`, so an object has to be the very one in `options`. A value that no option
   * has marks none of them.
   */
  value: Value;
  /** Called with the value of an option that is pressed. The sheet stays open. */
  onChange: (value: Value) => void;
  /** Shown in the field while nothing is chosen, and above the options. */
  title: string;
  /**
   * If this is missing or empty, the button shows `title`.
   */
  buttonLabel?: string;
  /**
   * Spread after the default `onPress`, so an `onPress` given here replaces `onClose` on the
   * button.
   */
  buttonProps?: Partial<ComponentProps<typeof Button>>;
  /**
   * Can replace the sheet's `label`, but not `maxHeight`, `onDismiss` or `visible`, which are set
   * after the spread.
   */
  actionSheetProps?: Partial<ComponentProps<typeof ActionSheet>>;
};

type Props<Value> = Choice<Value> & {
  testID?: string;
  visible: boolean;
  onClose: () => void;
};

export function SelectSheet<Value>({
  options,
  value,
  onChange,
  title,
  buttonLabel,
  buttonProps,
  actionSheetProps,
  testID = 'select',
  visible,
  onClose,
}: Props<Value>) {
  const styles = useStyles();
  // The hook renders again when the window changes, so the limit of half the height follows a
  // rotation: 844 gives 422.
  const { height } = useWindowDimensions();
  return (
    <ActionSheet
      label={title}
      {...actionSheetProps}
      maxHeight={height / 2}
      onDismiss={onClose}
      visible={visible}
    >
      <View style={styles.header}>
        <Typography variant="h5" role="heading" numberOfLines={1} textAlign="center" style={styles.title}>
          {title}
        </Typography>
        <Pressable aria-label="Close" hitSlop={10} onPress={onClose}>
          <CloseMediumIcon />
        </Pressable>
      </View>
      <ScrollView
        testID={`${testID}-options`}
        role="radiogroup"
        aria-label={title}
        {...arrowKeys}
        style={styles.list}
      >
        {options.map((option) => {
          const isChosen = option.value === value;
          return (
            <Pressable
              key={String(option.value)}
              testID={`option-${option.label}`}
              role="radio"
              aria-label={option.label}
              aria-checked={isChosen}
              onPress={() => onChange(option.value)}
              style={[styles.option, isChosen && styles.chosen]}
            >
              <Typography variant={isChosen ? 'bodyHighlight' : 'body'} textAlign="center">
                {option.label}
              </Typography>
            </Pressable>
          );
        })}
      </ScrollView>
      <View style={styles.footer}>
        <Button onPress={onClose} {...buttonProps}>
          {buttonLabel || title}
        </Button>
      </View>
    </ActionSheet>
  );
}

/**
 * In a sheet of limited height, `flexShrink` makes the list give way and scroll, while header and
 * footer keep their size. The negative `outlineOffset` draws the focus outline inside the option,
 * where the edge of the scroll view can't cut it off.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: DynamicValue(palette.codGray10, palette.codGray80),
  },
  // As wide as the cross at the other side, which keeps the title in the middle.
  title: { flex: 1, marginLeft: 24 },
  list: { flexShrink: 1 },
  option: { padding: spacing(2), outlineOffset: -2 },
  chosen: { backgroundColor: DynamicValue(palette.whiteOwl, palette.codGray80) },
  footer: { padding: spacing(2) },
}));
