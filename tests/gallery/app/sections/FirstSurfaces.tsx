/*
 * Shows cards, alerts, an accordion, badges, the loader and a modal sheet. One boolean ties the
 * interactive ones together: pressing the second card sets it, and the modal is visible while it
 * is true. Dismissing the modal or pressing its button clears it again. The accordion names its
 * open row through expandedId, which has to match the id of one of its items.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Accordion,
  AccordionItem,
  Alert,
  Badge,
  Button,
  Card,
  Loader,
  Modal,
  Typography,
} from '@/design-system/first';
import { Sample } from '../Sample';

/**
 * The literal types let a hue be passed as the badge's color. A hue is also the React key and the
 * badge's text, so the list must hold no duplicates.
 */
const hues = ['green', 'cyan', 'gold', 'red', 'grey'] as const;

export function FirstSurfaces() {
  // The sheet can start open from the address: `?section=FirstSurfaces&open` gives true, and so
  // would `open=0`, because has() looks at the name and not at the value. State keeps the first
  // result, so later renders don't reopen a closed sheet.
  const [isOpen, setIsOpen] = useState(new URLSearchParams(location.search).has('open'));
  // The warning alert uses this too, just to have something to press: with the sheet closed it
  // sets false to false, and nothing changes.
  const close = () => setIsOpen(false);
  return (
    <>
      <Sample title="Card">
        <Card gutterBottom>
          <Typography variant="h4">Cashback</Typography>
          <Typography>You earned £12.40 in March.</Typography>
        </Card>
        <Card onPress={() => setIsOpen(true)}>
          <Typography variant="bodyHighlight">A card to press</Typography>
          <Typography variant="small">It opens a sheet.</Typography>
        </Card>
      </Sample>
      <Sample title="Alert">
        <View style={{ gap: 12 }}>
          <Alert icon>Your next bill comes on 4 May.</Alert>
          <Alert icon variant="success">
            <Typography variant="bodyHighlight">Payment received</Typography>
            <Typography>Thank you. Your balance is up to date.</Typography>
          </Alert>
          <Alert icon variant="warning" onPress={close}>
            Your card runs out next month. Press to change it.
          </Alert>
          <Alert icon variant="error">
            We could not take your payment.
          </Alert>
        </View>
      </Sample>
      <Sample title="Accordion">
        <Accordion expandedId="exclusions">
          <AccordionItem id="exclusions" title="Exclusions">
            <Typography>Gift cards and delivery costs earn no cashback.</Typography>
          </AccordionItem>
          <AccordionItem id="terms" title="When will I be paid?">
            <Typography>At the start of the next month.</Typography>
          </AccordionItem>
        </Accordion>
      </Sample>
      <Sample title="Badge">
        {(['light', 'strong'] as const).map((variant) => (
          <View key={variant} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 8 }}>
            {hues.map((hue) => (
              <Badge key={hue} color={hue} variant={variant}>
                {hue}
              </Badge>
            ))}
          </View>
        ))}
      </Sample>
      <Sample title="Loader">
        <Loader />
      </Sample>
      <Modal visible={isOpen} label="Withdraw your cashback" onDismiss={close}>
        <Typography variant="h3" gutterBottom>
          Withdraw your cashback
        </Typography>
        <Typography gutterBottom={3}>The money is in your bank account within three days.</Typography>
        <Button onPress={close}>Withdraw £12.40</Button>
      </Modal>
    </>
  );
}
