import { useState, type ReactNode, type Ref } from 'react';
import type { ScrollViewInstance, StyleProp, ViewStyle } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';
import { column } from '@/design-system/column';
import { IconButton, makeStyles } from '@/design-system/first';
import { ReloadIcon } from '@/design-system/icons';
import { Content, type ContentProps } from './Content';
import { FrameContext } from './frame';
import { Header, type HeaderProps } from './Header';
import { KeyboardSpace } from './KeyboardSpace';

export type NavigationContainerProps = Pick<HeaderProps, 'title' | 'onGoBack'> &
  Pick<ContentProps, 'scrollable' | 'onRefresh' | 'refreshing'> & {
    /** Takes the place of the back control. */
    headerLeft?: ReactNode;
    headerRight?: ReactNode;
    headerStyle?: StyleProp<ViewStyle>;
    onHeaderLayout?: HeaderProps['onLayout'];
    /** False gives the header more room, as the first screens of the tabs have it. */
    collapsed?: boolean;
    contentStyle?: StyleProp<ViewStyle>;
    /** Lets the body run to the lower edge of the phone. */
    safeAreaViewHeaderOnly?: boolean;
    /** Lets the body fill a window that is wider than a phone. */
    fullWidth?: boolean;
    scrollViewRef?: Ref<ScrollViewInstance>;
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  };

const aroundHeader: Edge[] = ['top', 'left', 'right'];
const aroundAll: Edge[] = [...aroundHeader, 'bottom'];

/** The frame of nearly every screen: a header above a body that scrolls. */
export function NavigationContainer({
  title,
  onGoBack,
  headerLeft,
  headerRight,
  headerStyle,
  onHeaderLayout,
  collapsed = true,
  scrollable,
  onRefresh,
  refreshing,
  contentStyle,
  safeAreaViewHeaderOnly = false,
  fullWidth = false,
  scrollViewRef,
  style,
  children,
}: NavigationContainerProps) {
  const styles = useStyles();
  const [isScrolled, setScrolled] = useState(false);
  const edges = safeAreaViewHeaderOnly ? aroundHeader : aroundAll;
  return (
    <SafeAreaView edges={edges} style={[styles.frame, style]}>
      <KeyboardSpace>
        <Header
          title={title}
          onGoBack={onGoBack}
          left={headerLeft}
          right={
            <>
              {onRefresh && (
                // Pulling down is not for everyone.
                <IconButton icon={ReloadIcon} label="Refresh" disabled={refreshing} onPress={onRefresh} />
              )}
              {headerRight}
            </>
          }
          isActive={isScrolled}
          style={[!collapsed && styles.roomyHeader, headerStyle]}
          onLayout={onHeaderLayout}
        />
        <Content
          ref={scrollViewRef}
          scrollable={scrollable}
          onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
          onRefresh={onRefresh}
          refreshing={refreshing}
          style={[!fullWidth && styles.column, contentStyle]}
        >
          <FrameContext value={edges}>{children}</FrameContext>
        </Content>
      </KeyboardSpace>
    </SafeAreaView>
  );
}

const useStyles = makeStyles((theme) => ({
  frame: { flex: 1, backgroundColor: theme.colors.surface },
  roomyHeader: { paddingVertical: theme.spacing(2) },
  column,
}));
