import { useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';

type Part = 'content' | 'section' | 'panelHeader';

/**
 * Where the transactions rest, in points below the screen's header: right below the wallet if both fit, else with their
 * own header still in view, while the wallet scrolls above it.
 */
export function useWalletLayout() {
  const window = useWindowDimensions();
  const [heights, setHeights] = useState<Partial<Record<Part, number>>>({});
  const measure =
    (part: Part) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setHeights((known) => (known[part] === layout.height ? known : { ...known, [part]: layout.height }));

  const { content, section, panelHeader } = heights;
  const isMeasured = content !== undefined && section !== undefined && panelHeader !== undefined;
  return {
    // Out of sight until then, from where it comes up.
    startPosition: isMeasured ? Math.max(0, Math.min(section, content - panelHeader)) : window.height,
    onContentLayout: measure('content'),
    onSectionLayout: measure('section'),
    onPanelHeaderLayout: measure('panelHeader'),
  };
}
