import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { onSize } from '../../shared/components/onSize';

type Part = 'content' | 'section' | 'panelHeader';

/**
 * The position of the closed transactions panel, in points below the screen's header. The panel begins right below the
 * wallet. If there is too little room, only the panel's header is visible, and the wallet scrolls above it.
 */
export function useWalletLayout() {
  const window = useWindowDimensions();
  const [heights, setHeights] = useState<Partial<Record<Part, number>>>({});
  const measure = (part: Part) =>
    onSize(({ height }) =>
      setHeights((known) => (known[part] === height ? known : { ...known, [part]: height })),
    );

  const { content, section, panelHeader } = heights;
  const isMeasured = content !== undefined && section !== undefined && panelHeader !== undefined;
  return {
    // Below the screen until everything is measured. From there the panel slides up.
    startPosition: isMeasured ? Math.max(0, Math.min(section, content - panelHeader)) : window.height,
    onContentLayout: measure('content'),
    onSectionLayout: measure('section'),
    onPanelHeaderLayout: measure('panelHeader'),
  };
}
