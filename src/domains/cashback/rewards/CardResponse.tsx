import { createContext, useContext, type ComponentProps } from 'react';
import { View } from 'react-native';
import { ResponseHandler } from '@/components/response-handler';
import { DynamicValue, Loader, makeDynamicStyles, TextLink, Typography } from '@/design-system/first';
import { WarningMediumContainedIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = ComponentProps<typeof ResponseHandler> & {
  /** For a card with a single figure. Errors then take one line. */
  inline?: boolean;
  /** The beginning of the test id. The state follows: `answer`, `error` or `loader`. */
  testID?: string;
  /** Called when the customer presses "Try again", but not for automatic retries. */
  onTryAgain?: () => void;
};

const PressContext = createContext<Props['onTryAgain']>(undefined);

/**
 * The `ResponseHandler` of a card. It shows loading and errors inside the card, so that the other cards aren't
 * affected.
 */
export const CardResponse = ({ inline = false, testID, onTryAgain, ...others }: Props) => {
  const Failure = inline ? DataErrorInline : DataError;
  const { data, error } = [others.data].flat()[0]!;
  const response = (
    <PressContext value={onTryAgain}>
      <ResponseHandler
        loadingComponent={inline ? Loader : BlockLoader}
        noConnectionComponent={Failure}
        errorComponent={Failure}
        awaitingAuthComponent={AwaitingCode}
        {...others}
      />
    </PressContext>
  );
  const state = data ? 'answer' : error ? 'error' : 'loader';
  return testID ? <View testID={`${testID}-${state}`}>{response}</View> : response;
};

function TryAgain({ onPress }: { onPress: () => void }) {
  const onTryAgain = useContext(PressContext);
  const press = () => {
    onTryAgain?.();
    onPress();
  };
  return (
    // A larger press area than the text.
    <TextLink variant="smallHighlight" onPress={press} style={{ paddingVertical: 14, marginVertical: -14 }}>
      Try again
    </TextLink>
  );
}

type FailureProps = { onTryAgain?: () => void };

export function DataError({ onTryAgain }: FailureProps) {
  const styles = useStyles();
  return (
    <View role="alert" style={styles.block}>
      <WarningMediumContainedIcon size={48} color={styles.muted.color} />
      <Typography variant="small" style={styles.muted}>
        Data could not load
      </Typography>
      {onTryAgain && <TryAgain onPress={onTryAgain} />}
    </View>
  );
}

function DataErrorInline({ onTryAgain }: Required<FailureProps>) {
  const styles = useStyles();
  return (
    <View role="alert" style={styles.line}>
      <Typography variant="small" style={styles.muted}>
        Data could not load.{' '}
      </Typography>
      <TryAgain onPress={onTryAgain} />
    </View>
  );
}

function AwaitingCode({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Typography variant="small" style={styles.muted}>
        Awaiting authorization...{' '}
      </Typography>
      <TryAgain onPress={onRetry} />
    </View>
  );
}

function BlockLoader() {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Loader />
    </View>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  block: { alignItems: 'center', justifyContent: 'center', gap: theme.spacing(1), padding: theme.spacing(5) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  muted: { color: DynamicValue(colors.grey600, colorsDark.grey600) },
}));
