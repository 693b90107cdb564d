/*
 * Lays out the rows of the bubble kit in its grouped, spaced and card containers, followed by a
 * plain `BubbleCard`. The content is fixed text, and the handlers do nothing except for the one
 * switch that keeps its state here.
 */
import { useState } from 'react';
import { BubbleCard, BubbleKit } from '@/components/bubble-kit';
import { TYPE } from '@/components/rows';
import { Button } from '@/design-system/first';
import {
  BroadbandMediumIcon,
  EditMediumIcon,
  ElectricityMediumIcon,
  PrizeIcon,
  LockMediumIcon,
  MobileMediumIcon,
} from '@/design-system/icons';
import { Text } from '@/design-system/second';
import { Sample } from '../Sample';

/**
 * Shared by the rows and buttons that need a handler but have nowhere to lead.
 */
const press = () => {};

export function ComponentsBubbles() {
  // Belongs to the `Block card` row alone. The row gets its state through `checked`, so a press
  // shows only because the handler flips this value and renders again.
  const [isOn, setIsOn] = useState(true);
  // Container decides how the rows are laid out, Row what each one shows. Taking them out of the
  // kit keeps the tags below short.
  const { Container, Row } = BubbleKit;
  // A few props have a form that matters. `testOnly_pressed` goes in through a spread object,
  // which TypeScript accepts even where a row's props don't declare it. The subtitle with `\n`
  // stands in braces, because a plain JSX attribute would show the backslash and the letter. In
  // the image address the colour's hash is written as %23, since a bare hash would end the data
  // and begin a fragment. `selected` is fixed on the Visa row, so pressing either card leaves the
  // choice as it is.
  return (
    <>
      <Sample title="Grouped">
        <Container.Grouped title="Primary account details">
          <Row.Navigate
            chevron={EditMediumIcon}
            title="Email"
            subtitle="ann.example@example.com"
            onPress={press}
          />
          <Row.Navigate title="Mobile" subtitle="•••• ••• 123" isLoading onPress={press} />
          <Row.Text title="Account number" subtitle="4007 1234" />
        </Container.Grouped>
        <Container.Grouped title="Card">
          <Row.Toggle
            icon={LockMediumIcon}
            title="Block card"
            subtitle="You can unblock it at any time"
            checked={isOn}
            onPress={() => setIsOn(!isOn)}
          />
          <Row.Selection title="Visa ending 4242" selected onPress={press} />
          <Row.Selection title="Mastercard ending 4444" onPress={press} />
          <Row.Navigate title="Pressed" onPress={press} {...{ testOnly_pressed: true }} />
        </Container.Grouped>
      </Sample>
      <Sample title="Spaced">
        <Container.Spaced title="Your services">
          <Row.Navigate
            icon={ElectricityMediumIcon}
            title="Energy"
            subtitle={'Electricity and gas\nSubmit a reading by 28 April'}
            onPress={press}
          />
          <Row.Navigate
            icon={BroadbandMediumIcon}
            title="Broadband"
            subtitle="Order in progress"
            disabled
            onPress={press}
          />
          <Row.Navigate icon={MobileMediumIcon} title="Mobile" onPress={press} />
        </Container.Spaced>
        <Container.Spaced noDefaultBackground>
          <Row.Notification type={TYPE.WARNING} title="Your card runs out next month" onPress={press} />
          <Row.PromoCard
            title="Refer a friend"
            subtitle="You both get £50 when they join."
            cta="Tell a friend"
            icon={PrizeIcon}
            onPress={press}
          />
        </Container.Spaced>
      </Sample>
      <Sample title="Cards">
        <Container.Cards title="Your services">
          <Row.Card icon={ElectricityMediumIcon} title="Energy" onPress={press}>
            <Text size="sm" mb="$4">
              Top up your prepay account on the go.
            </Text>
            <Button size="small" mode="outlined" onPress={press} style={{ alignSelf: 'flex-start' }}>
              Top up meter
            </Button>
          </Row.Card>
          <Row.PromoCard
            title="Win £1,000 today"
            subtitle="Every payment with your card enters the draw."
            icon="data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='200' height='200'%3E%3Ccircle cx='100' cy='100' r='100' fill='%23f495f9'/%3E%3C/svg%3E"
            onPress={press}
          />
        </Container.Cards>
      </Sample>
      <Sample title="BubbleCard">
        <BubbleCard>
          <Text>Check your email to complete your request.</Text>
        </BubbleCard>
      </Sample>
    </>
  );
}
