import { isValidElement, useEffect, type ReactNode } from 'react';
import { AccessibilityInfo, Text, type TextProps } from 'react-native';

const textOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(textOf).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return textOf(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? `${node}` : '';
};

/** Has a phone read a text out when it appears or changes. Browsers do so by themselves, for what is marked as live. */
export function useAnnouncement(text: string) {
  useEffect(() => {
    if (text !== '') AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}

/** What the kits draw for an alert and other news. */
export function LiveText(props: TextProps) {
  useAnnouncement(textOf(props.children));
  return <Text {...props} />;
}

export const isLive = ({ role, 'aria-live': live }: TextProps) => role === 'alert' || live !== undefined;
