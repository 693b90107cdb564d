/*
 * Draws the expandable rows of the order screen: steps with a mark for done or not yet, and the
 * order's details. `AppointmentStatus` is an `OrderStatus` with a button added, so both share the
 * marks and the rule for opening. The steps hold no order logic, as their titles, texts and
 * completeness come in as props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Accordion } from '@/components/accordion';
import { RingMark, TickMark } from '@/components/display';
import { Separator } from '@/components/list-kit';
import { Button, makeStyles, Typography } from '@/design-system/first';
import type { OrderService } from './order';

type Props = {
  title: string;
  text: string;
  /** Incomplete steps can't be opened. */
  complete: boolean;
  /**
   * Drawn under the text inside the accordion, so it is out of reach while the step is incomplete.
   */
  callToAction?: ReactNode;
};

/** A step of an order, such as a delivery. */
export function OrderStatus({ title, text, complete, callToAction }: Props) {
  const styles = useStyles();
  return (
    <Accordion
      border
      disabled={!complete}
      title={
        <View style={styles.title}>
          {complete ? <TickMark title="Done" /> : <RingMark title="Not yet" />}
          <Typography variant={complete ? 'bodyHighlight' : 'body'} style={styles.titleText}>
            {title}
          </Typography>
        </View>
      }
    >
      <View style={styles.body}>
        <Typography>{text}</Typography>
        {callToAction}
      </View>
    </Accordion>
  );
}

/**
 * `callToAction` follows the spread and so replaces one that a caller passes.
 */
export const AppointmentStatus = ({ onChange, ...status }: Props & { onChange: () => void }) => (
  <OrderStatus
    {...status}
    callToAction={
      <Button mode="outlined" onPress={onChange}>
        Change appointment
      </Button>
    }
  />
);

export const OrderDetails = ({ service }: { service: OrderService }) => {
  const styles = useStyles();
  return (
    <View>
      <Accordion title="Order details">
        <Typography style={styles.body}>{service.product}</Typography>
      </Accordion>
      <Separator />
    </View>
  );
};

/**
 * `titleText` shrinks so that a long title wraps beside the mark. React Native doesn't shrink flex
 * children by default.
 */
const useStyles = makeStyles(({ spacing }) => ({
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  titleText: { flexShrink: 1 },
  body: { gap: spacing(2), paddingHorizontal: spacing(3), paddingBottom: spacing(3) },
}));
