import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { StyledView } from '../kit/StyledView';
import type { ThemeProps } from '../kit/styleTheme';
import {
  AlertCloseButton,
  AlertCloseButtonIcon,
  AlertIcon,
  AlertIconButton,
  AlertIconButtonChevron,
  AlertLink,
  AlertLinkChevron,
  AlertLinkText,
  AlertText,
  AlertTitle,
} from './alertParts';
import { alertTheme } from './alertTheme';

type AlertProps = ComponentProps<typeof View> &
  ThemeProps<typeof alertTheme> & {
    text?: string;
    title?: string;
    /** Text of a link under the message. With it there is no chevron button. */
    link?: string;
    onPressLink?: () => void;
    onPressIconButton?: () => void;
    onClose?: () => void;
    /** Replaces the whole content of the alert. */
    children?: ReactNode;
  };

/** A message among the content of a screen. */
export function Alert({
  text,
  title,
  link,
  onPressLink,
  onPressIconButton,
  onClose,
  children,
  colorScheme = 'cyan',
  ...props
}: AlertProps) {
  const box = { ...props, colorScheme };
  return (
    <StyledView {...box} theme={alertTheme}>
      {children || (
        <>
          <AlertIcon />
          <View style={{ flex: 1, gap: 4 }}>
            {!!title && <AlertTitle>{title}</AlertTitle>}
            <AlertText>{text}</AlertText>
            {!!link && (
              <AlertLink onPress={onPressLink}>
                <AlertLinkText>{link}</AlertLinkText>
                <AlertLinkChevron />
              </AlertLink>
            )}
          </View>
          {onPressIconButton && !link && (
            <AlertIconButton onPress={onPressIconButton} accessibilityLabel={title || text}>
              <AlertIconButtonChevron />
            </AlertIconButton>
          )}
          {onClose && (
            <AlertCloseButton onPress={onClose}>
              <AlertCloseButtonIcon />
            </AlertCloseButton>
          )}
        </>
      )}
    </StyledView>
  );
}
