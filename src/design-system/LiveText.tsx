import { NavigationContext } from '@react-navigation/native';
import {
  isValidElement,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { AccessibilityInfo, Text, type TextProps } from 'react-native';
import { useIsScreenInFront } from './useIsScreenInFront';

const textOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(textOf).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return textOf(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? `${node}` : '';
};

/**
 * Has a phone read a text out when it appears or changes, or when its screen comes to the front after that. Browsers do
 * so by themselves, for what is marked as live.
 */
export function useAnnouncement(text: string) {
  const isInFront = useIsScreenInFront();
  const last = useRef('');
  useEffect(() => {
    if (!isInFront || text === last.current) return;
    last.current = text;
    if (text !== '') AccessibilityInfo.announceForAccessibility(text);
  }, [text, isInFront]);
}

/** The same for what runs. What is over in a moment isn't worth a word, nor is what runs behind another screen. */
export function useProgressAnnouncement(text: string) {
  const screen = useContext(NavigationContext);
  const announce = useEffectEvent(() => {
    if (screen?.isFocused() ?? true) AccessibilityInfo.announceForAccessibility(text);
  });
  useEffect(() => {
    if (text === '') return undefined;
    const timer = setTimeout(announce, 500);
    return () => clearTimeout(timer);
  }, [text]);
}

/** For a button that is busy, and says so by its loader or by another label than it came with. */
export function useBusyAnnouncement(label: ReactNode, isDisabled: boolean, isLoading = false) {
  const text = textOf(label);
  const [first] = useState(text);
  useProgressAnnouncement(isLoading ? 'Loading' : isDisabled && text !== first ? text : '');
}

/** What the kits draw for an alert and other news. */
export function LiveText(props: TextProps) {
  useAnnouncement(textOf(props.children));
  return <Text {...props} />;
}

export const isLive = ({ role, 'aria-live': live }: TextProps) => role === 'alert' || live !== undefined;
