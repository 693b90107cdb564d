/*
 * Shows the follow-up questions to a star rating in a frame that unfolds when there is something
 * to ask. It keeps no answers itself: the chosen reason, the text and the parts to show come in as
 * props, and each tap or edit goes back through a callback.
 */
import { GroupedListContainer } from '@/components/list-kit';
import { SelectionRow } from '@/components/rows';
import { DynamicValue, makeDynamicStyles, TextInput, Typography } from '@/design-system/first';
import { arrowKeys } from '@/design-system/keys';
import { colorsCommon, colorsDark } from '@/design-system/tokens';
import type { FeedbackOption } from './feedback';
import { Unfolding } from './Unfolding';

type Props = {
  options: FeedbackOption[];
  /**
   * The place of the reason in `options`, counted from 0, not its `id`. Undefined means that none
   * is chosen.
   */
  chosen?: number;
  choose: (place: number) => void;
  feedbackText: string;
  setFeedbackText: (text: string) => void;
  /**
   * Independent of `hasTextBox`: the reasons, the field, both or neither can show.
   */
  hasOptions: boolean;
  hasTextBox: boolean;
  /**
   * Changes nothing here but the field's placeholder, which adds "(optional)" once the rating can
   * be sent without more text. The submit button is the caller's.
   */
  canSubmit: boolean;
};

/** The questions after a rating: what was wrong, and a field for the customer's own words. */
export function FeedbackForm({
  options,
  chosen,
  choose,
  feedbackText,
  setFeedbackText,
  hasOptions,
  hasTextBox,
  canSubmit,
}: Props) {
  const styles = useStyles();
  // With neither part to show, the frame closes to a height and opacity of 0. The field is
  // controlled, so its text lives with the caller and survives while the field is away.
  return (
    <Unfolding isOpen={hasOptions || hasTextBox}>
      {hasOptions && (
        <>
          <Typography variant="h4" role="heading" aria-level={4} style={styles.question}>
            What wasn't quite right?
          </Typography>
          <GroupedListContainer role="radiogroup" aria-label="What wasn't quite right?" {...arrowKeys}>
            {options.map(({ id, text }, place) => (
              <SelectionRow
                key={id}
                testID={`feedback-option-${id}`}
                subtitle={text}
                subtitleStyle={styles.option}
                selected={place === chosen}
                onPress={() => choose(place)}
              />
            ))}
          </GroupedListContainer>
        </>
      )}
      {hasTextBox && (
        <TextInput
          aria-label="Tell us more"
          placeholder={`Tell us more ${canSubmit ? '(optional)' : ''}`}
          multiline
          maxLength={10_000}
          value={feedbackText}
          onChangeText={setFeedbackText}
          inputStyle={styles.text}
        />
      )}
    </Unfolding>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  question: {
    marginTop: spacing(3),
    marginBottom: spacing(1),
    color: DynamicValue(colorsCommon.brandMidnight, colorsDark.grey1000),
  },
  option: { fontSize: 16, lineHeight: 24 },
  text: { height: 72 },
}));
