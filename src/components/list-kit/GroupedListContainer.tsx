import { Children, type ReactNode } from 'react';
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
  const last = Children.count(children) - 1;
  return (
    <>
      <ListTitle title={title} />
      <Box role="list" mb="$6" {...others} style={[style, { overflow }]}>
        {topSeparator && <Separator top={1} />}
        {Children.map(
          children,
          (child, place) =>
            isDrawn(child) && (
              <ErrorBoundary>
                <Box
                  role={others.role ? undefined : 'listitem'}
                  style={place === last ? lastRowStyle : rowStyle}
                >
                  {place > 0 && <Separator />}
                  {child}
                </Box>
              </ErrorBoundary>
            ),
        )}
        {bottomSeparator && <Separator />}
      </Box>
    </>
  );
}

const isDrawn = (child: ReactNode) => child != null && typeof child !== 'boolean';
