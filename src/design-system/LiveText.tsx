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
 * Makes phones read out a text when it appears or changes, or once its screen is in front. Browsers read out elements
 * with `aria-live` or the role "alert" by themselves.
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

/**
 * Makes phones read out that a task is running. Tasks that are over in half a second aren't worth it, nor are tasks
 * behind another screen.
 */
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

/** Makes phones read out that a button is busy: its loader, or a new label while it is disabled. */
export function useBusyAnnouncement(label: ReactNode, isDisabled: boolean, isLoading = false) {
  const text = textOf(label);
  const [first] = useState(text);
  useProgressAnnouncement(isLoading ? 'Loading' : isDisabled && text !== first ? text : '');
}

/** The element of both kits for alerts and other texts that are read out. */
export function LiveText(props: TextProps) {
  useAnnouncement(textOf(props.children));
  return <Text {...props} />;
}

export const isLive = ({ role, 'aria-live': live }: TextProps) => role === 'alert' || live !== undefined;
