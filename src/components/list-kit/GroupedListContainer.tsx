/*
 * Draws a title and, beneath it, a box in which each child becomes a row with its own error
 * boundary. The boundary encloses the row's box and line, so a row that fails takes both with it
 * and the others stay.
 */
import { Children, isValidElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import { Box, type BoxProps } from '@/design-system/second';
import { ListTitle } from './ListTitle';
import { Separator } from './Separator';

export type GroupedListContainerProps = BoxProps & {
  title?: string;
  rowStyle?: StyleProp<ViewStyle>;
  /** For the last row, in place of `rowStyle`. */
  lastRowStyle?: StyleProp<ViewStyle>;
  /**
   * The line's margin of -1 would put it above the box, where the hidden overflow cuts it off, so
   * it is moved down by 1.
   */
  topSeparator?: boolean;
  bottomSeparator?: boolean;
};

/** Rows in one block, with lines between them. */
export function GroupedListContainer({
  title,
  children,
  rowStyle,
  lastRowStyle = rowStyle,
  topSeparator,
  bottomSeparator,
  overflow = 'hidden',
  style,
  ...others
}: GroupedListContainerProps) {
  // Drops null, undefined and booleans, so that the first and last places belong to real rows. It
  // also gives elements stable keys.
  const rows = Children.toArray(children);
  return (
    <>
      <ListTitle title={title} />
      <Box role="list" mb="$6" {...others} style={[style, { overflow }]}>
        {topSeparator && <Separator top={1} />}
        {rows.map((row, place) => (
          <ErrorBoundary key={isValidElement(row) ? row.key : place}>
            <Box
              role={others.role ? undefined : 'listitem'}
              style={place === rows.length - 1 ? lastRowStyle : rowStyle}
            >
              {place > 0 && <Separator />}
              {row}
            </Box>
          </ErrorBoundary>
        ))}
        {bottomSeparator && <Separator />}
      </Box>
    </>
  );
}
