import type { ReactNode } from 'react';
import { BubbleKit } from '@/components/bubble-kit';
import { DynamicValue, IconButton, makeDynamicStyles } from '@/design-system/first';
import { CloseSmallIcon, MobileMediumIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = {
  title: string;
  subtitle: string;
  /** Makes the icon grey while the card can't be added. */
  isQuiet?: boolean;
  /** Shows a close button in the corner. */
  onDismiss?: () => void;
  /** For the container, the row and the close button. */
  testIDs?: { container?: string; row?: string; dismiss?: string };
  /** The button that adds the card. */
  children: ReactNode;
};

/** A row of the cards screen that offers to add the card to Apple Wallet or Google Wallet. */
export function WalletOffer({ title, subtitle, isQuiet = false, onDismiss, testIDs, children }: Props) {
  const styles = useStyles({ isQuiet });
  return (
    <BubbleKit.Container.Grouped testID={testIDs?.container}>
      <BubbleKit.Row.Text
        testID={testIDs?.row}
        title={title}
        subtitle={subtitle}
        icon={MobileMediumIcon}
        iconStyle={styles.icon}
        leftStyle={styles.top}
        rightStyle={styles.corner}
        right={
          onDismiss && (
            <IconButton
              testID={testIDs?.dismiss}
              icon={CloseSmallIcon}
              label={`Put off ${title}`}
              onPress={onDismiss}
            />
          )
        }
      >
        {children}
      </BubbleKit.Row.Text>
    </BubbleKit.Container.Grouped>
  );
}

const useStyles = makeDynamicStyles((_, { isQuiet }: { isQuiet: boolean }) => ({
  icon: {
    color: isQuiet
      ? DynamicValue(colors.grey500, colorsDark.grey500)
      : DynamicValue(colors.pink500, colorsDark.pink700),
  },
  top: { alignSelf: 'flex-start' },
  // Beside the title, so that the text has the whole width.
  corner: { position: 'absolute', top: 6, right: 6, marginRight: 0 },
}));
