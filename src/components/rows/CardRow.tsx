import { Box, Heading, HStack } from '@/design-system/second';
import { ThemedIcon, type RowIcon } from './ThemedIcon';
import { RowTemplate, type RowTemplateProps } from './RowTemplate';

type CardRowProps = RowTemplateProps & {
  title?: string;
  icon?: RowIcon;
  /** Accepted as in other rows, but shown nowhere. */
  isLoading?: boolean;
};

/** A title above content that lines up with it. */
export function CardRow({ title, icon, children, ...others }: CardRowProps) {
  return (
    <RowTemplate {...others}>
      {(icon || title) && (
        <HStack alignItems="center" gap="$4" mb="$4">
          {icon && <ThemedIcon icon={icon} />}
          {title ? (
            <Heading size="h5" flex={1}>
              {title}
            </Heading>
          ) : null}
        </HStack>
      )}
      <Box ml={icon ? '$10' : 0}>{children}</Box>
    </RowTemplate>
  );
}
