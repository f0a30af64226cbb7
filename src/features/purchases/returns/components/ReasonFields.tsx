/*
 * Asks for the reason of a cancellation or return and opens a comment field when the shopper says
 * that the reason isn't listed. The choice belongs to the parent, which receives changes in parts.
 * Which field is at fault is worked out by returnSelection, and only after the parent asks for the
 * check.
 */
import { useEffect, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import type { Option } from '@/components/form/Option';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { TextField } from '@/components/form/TextField';
import { WithFieldError } from '@/components/form/WithFieldError';
import { Text } from '@/components/text/Text';
import { Unrecorded } from '@/components/wrappers/Unrecorded';
import {
  type Choice,
  LONGEST_NOTE,
  REASON_NOT_LISTED,
  returnSelection,
} from '@/features/orders/returns/returnSelection';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Until then, the menu of reasons keeps the focus. */
const MENU_CLOSES_MS = 400;

interface Props {
  choice: Choice;
  reasons: Option[];
  /**
   * While false, no fault is shown, so an untouched form doesn't start with errors.
   */
  isChecked: boolean;
  /**
   * Gets only the part that changed, so the parent must merge it into the choice. Picking another
   * reason doesn't send a note, and a note already written stays unless the parent clears it.
   */
  onChange: (part: Partial<Choice>) => void;
}

/** Reason for a cancellation or return, with a text field where no listed reason fits. */
export function ReasonFields({ choice, reasons, isChecked, onChange }: Props) {
  const { t } = useTranslation();
  // A single value, so the menu and the note are not marked as wrong at the same time.
  const fault = isChecked ? returnSelection.faultOf(choice) : undefined;
  const { reason, note } = choice;
  const hasNote = reason === REASON_NOT_LISTED;
  const noteField = useRef<TextInput>(null);
  // Runs when the comment field appears, also on mount if that reason was already chosen. The
  // cleanup cancels the timer if the reason changes or the form closes within the 400 ms, and the
  // optional call covers a field that isn't there.
  useEffect(() => {
    if (!hasNote) return;
    const timer = setTimeout(() => noteField.current?.focus(), MENU_CLOSES_MS);
    return () => clearTimeout(timer);
  }, [hasNote]);
  return (
    <View style={styles.fields}>
      <WithFieldError error={fault === 'Picker' ? t('myAccount:pleaseSelectAReason') : ''}>
        <PickerDropdown
          data={reasons}
          value={reason}
          placeholder={t('myAccount:chooseReason')}
          isWrong={fault === 'Picker'}
          onDonePress={(value) => onChange({ reason: String(value) })}
          testID="btnDropDown"
        />
      </WithFieldError>
      {hasNote && (
        <WithFieldError
          error={fault === 'ReasonNote' ? t('checkOut:pleaseComment') : ''}
          testId="fieldWithError"
        >
          <Unrecorded>
            <TextField
              multiline
              input={(node) => {
                // The field gives out its node through a callback, so the ref that the timer reads
                // is filled here.
                noteField.current = node;
              }}
              value={note}
              onValueChange={(text) => onChange({ note: text })}
              maxLength={LONGEST_NOTE}
              placeholder={t('checkOut:enterComments')}
              isWrong={fault === 'ReasonNote'}
              testID="txtReasonNote"
            />
          </Unrecorded>
          <Text type="small" style={styles.count}>{`${note.length} / ${LONGEST_NOTE}`}</Text>
        </WithFieldError>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  fields: { gap: 10 },
  count: { color: colors.gray, textAlign: 'right', marginTop: 4 },
}));
