import type { ReactNode } from 'react';
import {
  Box,
  List,
  ListItem,
  ListItemContent,
  ListItemSupportingText,
  ListItemText,
  ListItemTrailingContent,
} from '@/design-system/second';

/** How a top-up was paid, in a card. */
export const PaymentFacts = ({ children, testID }: { children: ReactNode; testID: string }) => (
  <Box borderRadius="$xl" overflow="hidden" bg="$brandWhite" _dark={{ bg: '$darkGrey175' }}>
    <List container="card" testID={testID}>
      {children}
    </List>
  </Box>
);

type Props = {
  title: string;
  children: string;
  /** At the right: whose card or account it is. */
  picture?: ReactNode;
  divider?: boolean;
  testID?: string;
};

export const PaymentFact = ({ title, children, picture, ...others }: Props) => (
  <ListItem {...others}>
    <ListItemContent>
      <ListItemText>{title}</ListItemText>
      <ListItemSupportingText>{children}</ListItemSupportingText>
    </ListItemContent>
    {picture && <ListItemTrailingContent>{picture}</ListItemTrailingContent>}
  </ListItem>
);
