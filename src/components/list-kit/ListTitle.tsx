/*
 * Renders a list's heading, or nothing if the title is missing or empty.
 */
import { Text } from '@/design-system/second';

export const ListTitle = ({ title }: { title?: string }) =>
  title ? (
    <Text role="heading" aria-level={2} mb="$2">
      {title}
    </Text>
  ) : null;
