/*
 * Draws the same set of buttons in each mode, so that modes can be compared line by line: the
 * default type, secondary, danger, loading, disabled and two small ones. A button with a long
 * label follows. None has a handler, as only the looks matter here.
 */
import { View } from 'react-native';
import { Button } from '@/design-system/first';
import { Sample } from '../Sample';

/**
 * Each mode becomes a sample with the mode as its title. `as const` keeps the literal types, which
 * a plain array would widen to string.
 */
const modes = ['contained', 'outlined', 'text'] as const;

export function FirstButtons() {
  return (
    <>
      {modes.map((mode) => (
        <Sample key={mode} title={mode}>
          <View style={{ gap: 12 }}>
            <Button mode={mode}>Make a payment</Button>
            <Button mode={mode} type="secondary">
              Go to the app store
            </Button>
            <Button mode={mode} type="danger">
              Cancel this top up
            </Button>
            <Button mode={mode} loading>
              Make a payment
            </Button>
            <Button mode={mode} disabled>
              Make a payment
            </Button>
            <View style={{ flexDirection: 'row', gap: 12 }}>
              <Button mode={mode} size="small">
                Change
              </Button>
              <Button mode={mode} size="small" type="danger">
                Remove
              </Button>
            </View>
          </View>
        </Sample>
      ))}
      <Sample title="a long label">
        <Button>Read what happens to your cashback when you leave</Button>
      </Sample>
    </>
  );
}
