/*
 * Draws a title and a box of rows, each with a margin below it and its own error boundary. Empty
 * children are dropped first, so they leave no margin behind.
 */
import { Children, isValidElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import { Box, type BoxProps } from '@/design-system/second';
import { ListTitle } from './ListTitle';

/**
 * The box props go to the list, except overflow, which goes to each row. With a role of the
 * caller's own, the rows are no longer list items.
 */
export type SpacedListContainerProps = BoxProps & { title?: string; rowStyle?: StyleProp<ViewStyle> };

/** Rows with room between them. */
export function SpacedListContainer({
  title,
  children,
  rowStyle,
  overflow = 'hidden',
  ...others
}: SpacedListContainerProps) {
  return (
    <>
      <ListTitle title={title} />
      <Box role="list" mb="$4" {...others}>
        {Children.toArray(children).map((child, place) => (
          <ErrorBoundary key={isValidElement(child) ? child.key : place}>
            <Box role={others.role ? undefined : 'listitem'} mb="$4" style={[rowStyle, { overflow }]}>
              {child}
            </Box>
          </ErrorBoundary>
        ))}
      </Box>
    </>
  );
}
