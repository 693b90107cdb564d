/*
 * Shows the chosen option in a field and opens a sheet with the options when the field is pressed.
 * Only whether the sheet is open is kept here. The value belongs to the caller, and `onChange`
 * goes straight to the sheet, so a choice shows in the field once the caller passes the new
 * `value`.
 */
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import {
  DynamicValue,
  makeDynamicStyles,
  palette,
  Pressable,
  Typography,
  useTheme,
} from '@/design-system/first';
import {
  ChevronDownSmallIcon,
  TickMediumContainedIcon,
  WarningMediumContainedIcon,
} from '@/design-system/icons';
import { type Choice, SelectSheet } from './SelectSheet';

type Props<Value> = ViewProps &
  Choice<Value> & {
    /**
     * `true` changes only the outline and the mark. A text is shown below the field as well, and
     * announced to screen readers. The same holds for `success`.
     */
    error?: boolean | string;
    success?: boolean | string;
    gutterBottom?: boolean;
    onOpen?: () => void;
    onClose?: () => void;
  };

/** A field to choose from a short list, which opens in a sheet. */
export function Select<Value>({
  options,
  value,
  onChange,
  title,
  buttonLabel,
  buttonProps,
  error = false,
  success = false,
  gutterBottom = false,
  onOpen,
  onClose,
  actionSheetProps,
  style,
  ...others
}: Props<Value>) {
  const styles = useStyles();
  const { input, typography } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  // Compares with `===`, so an object as a value has to be the same object as in the options.
  // Without a match this is undefined, and the field shows the title instead.
  const chosen = options.find((option) => option.value === value)?.label;
  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  // Handed to the sheet as its `onClose`, so the caller's `onClose` is called after the state has
  // been set.
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };

  // `others` goes to the outer view, but `testID` is also passed to the sheet. If `error` and
  // `success` are both set, both marks appear, and the outline is that of `success`, which comes
  // later in the list.
  return (
    <View style={[gutterBottom && styles.gutter, style]} {...others}>
      <View style={[styles.box, error && styles.failed, success && styles.accepted]}>
        <Pressable
          aria-label={chosen ? `${title}: ${chosen}` : title}
          aria-expanded={isOpen}
          onPress={open}
          style={styles.field}
        >
          <Typography numberOfLines={1}>{chosen || title}</Typography>
        </Pressable>
        <View style={styles.mark}>
          {error && <WarningMediumContainedIcon title="Error" color={input.error.text} />}
          {success && <TickMediumContainedIcon title="Correct" color={input.success.text} />}
          {!error && !success && <ChevronDownSmallIcon color={typography.body} />}
        </View>
      </View>
      {typeof error === 'string' && error && (
        <Typography aria-live="polite" style={[styles.message, { color: input.error.text }]}>
          {error}
        </Typography>
      )}
      {typeof success === 'string' && success && (
        <Typography aria-live="polite" style={[styles.message, { color: input.success.text }]}>
          {success}
        </Typography>
      )}
      <SelectSheet
        {...{ options, value, onChange, title, buttonLabel, buttonProps, actionSheetProps }}
        testID={others.testID}
        visible={isOpen}
        onClose={close}
      />
    </View>
  );
}

/**
 * The mark lies over the field, so it lets presses through to the button beneath, and the field's
 * wider padding at the right keeps a long label clear of it.
 */
const useStyles = makeDynamicStyles(({ colors, input, roundness, spacing }) => {
  // Serves as both background and border colour, so the border can't be seen until an error or
  // success colours it. As it has its width from the start, the field doesn't change size then.
  const ground = DynamicValue(palette.whiteOwl, colors.background);
  return {
    gutter: { marginBottom: spacing(2) },
    box: { borderWidth: 2, borderRadius: roundness, backgroundColor: ground, borderColor: ground },
    failed: { borderColor: input.error.outline },
    accepted: { borderColor: input.success.outline },
    field: { padding: spacing(2), paddingRight: spacing(6) },
    mark: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      right: spacing(2),
      flexDirection: 'row',
      alignItems: 'center',
      pointerEvents: 'none',
    },
    message: { marginTop: spacing(1) },
  };
});
