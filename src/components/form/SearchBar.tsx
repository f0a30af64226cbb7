import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { toTitleCase } from '@/utils/capitals';
import { useLatest } from '../base/useLatest';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Button } from '../button/Button';
import { noRing } from './fieldStyles';
import { SearchFrame, type SharedProps } from './search/SearchFrame';
import { searchBarStyles as styles } from './search/searchBarStyles';

interface Props extends SharedProps {
  /** The parent's value. Typed text shows before the parent changes it. */
  searchString?: string;
  onChangeText?: (text: string) => void;
  onSubmit?: (search: { text: string }) => void;
  /** Shows the microphone while nothing is typed. */
  onVoicePress?: () => void;
  /** Opens the keyboard once, when the screen is ready. */
  shouldFocusKeyboard?: boolean;
  /** Offers to cancel the search from the first press on. */
  canCancel?: boolean;
}

const DOUBLE_TAP_MS = 350;

function SearchBarView({
  searchString = '',
  onChangeText,
  onSubmit,
  onVoicePress,
  shouldFocusKeyboard = false,
  canCancel = false,
  ...frameProps
}: Props) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(searchString);
  const [isSearching, setSearching] = useState(false);
  useEffect(() => setText(searchString), [searchString]);

  const change = (next: string) => {
    setText(next);
    onChangeText?.(next);
  };
  const clearedAt = useRef(0);
  const clearText = () => {
    clearedAt.current = Date.now();
    change('');
    input.current?.focus();
  };
  // The microphone appears under the finger that has just cleared the text.
  const openVoiceSearch = () =>
    Date.now() - clearedAt.current < DOUBLE_TAP_MS ? clearText() : onVoicePress?.();
  const cancel = () => {
    Keyboard.dismiss();
    input.current?.blur();
    if (text) change('');
    setSearching(false);
  };

  // Closing the keyboard with nothing typed ends the search.
  const stop = useLatest(() => text === '' && setSearching(false));
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => stop.current());
    return () => subscription.remove();
  }, [stop]);

  const wasRaised = useRef(false);
  useEffect(() => {
    if (!shouldFocusKeyboard || wasRaised.current) return;
    wasRaised.current = true;
    // A screen that is still sliding in would lose the keyboard again.
    const timer = setTimeout(() => input.current?.focus(), 100);
    return () => clearTimeout(timer);
  }, [shouldFocusKeyboard]);

  const isCancelShown = canCancel && isSearching;
  return (
    <SearchFrame
      {...frameProps}
      text={text}
      searchBarStyle={[isCancelShown && styles.beforeCancel, frameProps.searchBarStyle]}
      input={{
        ref: input,
        onChangeText: change,
        onFocus: () => setSearching(true),
        onSubmitEditing: () => onSubmit?.({ text }),
        style: noRing,
      }}
      onIconPress={() => input.current?.focus()}
      onVoicePress={onVoicePress && openVoiceSearch}
      onClearPress={clearText}
      after={
        isCancelShown && (
          <Button
            type="link"
            textType="bold"
            title={toTitleCase(I18nService.t('common:cancel'))}
            titleStyle={styles.cancelTitle}
            containerStyle={styles.cancel}
            onPress={cancel}
            testIdButton="btnCancel"
          />
        )
      }
    />
  );
}

/** The field in which one types a search. */
export const SearchBar = withLatestHandlers(SearchBarView);
