import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { OwnerContext } from './parts';
import type { StyleTheme } from './styleTheme';
import { useLook } from './useStyled';

type StyledViewProps = ComponentProps<typeof View> & { theme: StyleTheme; state?: number };

/** A view that passes the styles of its parts to the components inside it. */
export function StyledView({ theme, state, children, style, ...props }: StyledViewProps) {
  const { look, rest } = useLook(theme, props, state);
  return (
    <View {...rest} style={[look.style, style]}>
      <OwnerContext value={look}>{children}</OwnerContext>
    </View>
  );
}
