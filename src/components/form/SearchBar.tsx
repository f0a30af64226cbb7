import { useEffect, useRef, useState } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { theme } from '@/theme/theme';
import { StringUtils } from '@/utils/StringUtils';
import { useLatest } from '../base/useLatest';
import { useTokenLook } from '../base/useTokenLook';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Button } from '../button/Button';
import { Touchable } from '../button/Touchable';
import { BackArrow } from '../toolbar/BackArrow';
import { emptyDirection, noRing } from './fieldStyles';
import { EndButton } from './search/EndButton';
import { ScanButton } from './search/ScanButton';
import type { SearchBarProps } from './search/SearchBarProps';
import { SearchIcon } from './search/SearchIcon';
import { SuggestionView } from './search/SuggestionView';
import { barLook, searchBarStyles as styles } from './search/searchBarStyles';
import { useSuggestion } from './search/useSuggestion';

const { t } = I18nService;

function SearchBarView(props: SearchBarProps) {
  const {
    searchString = '',
    editable = true,
    showIconRight = false,
    canCancel = false,
    isShippingScreen = false,
    isSearchHeaderEnabled = false,
    shouldFocusKeyboard = false,
    searchPlaceholderTexts,
  } = props;
  const input = useRef<TextInput>(null);
  const latest = useLatest(props);
  const isTokenLook = useTokenLook();
  const [text, setText] = useState(searchString);
  const [isSearching, setSearching] = useState(false);
  useEffect(() => setText(searchString), [searchString]);

  const isEmpty = text === '';
  const suggestion = useSuggestion(isHybris ? [] : searchPlaceholderTexts, isEmpty);
  const isCancelShown = canCancel && isSearching;

  const showCancel = (isShown: boolean) => {
    setSearching(isShown);
    if (isShown !== isSearching) props.bubbleShowCancel?.(isShown);
  };
  const change = (next: string) => {
    setText(next);
    props.onChangeText?.(next);
  };
  const clear = () => {
    change('');
    props.onRightButtonPress?.();
  };
  const submit = () => {
    if (!editable) props.onViewPress?.();
    else if (props.redirectUrlString) props.redirectUrl?.(props.redirectUrlString, text);
    else props.onSubmit?.({ text });
  };
  const cancel = () => {
    Keyboard.dismiss();
    input.current?.blur();
    if (!isEmpty) clear();
    showCancel(false);
  };

  // Closing the keyboard with nothing typed ends the search.
  const stop = useLatest(() => isEmpty && showCancel(false));
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => stop.current());
    return () => subscription?.remove();
  }, [stop]);

  const wasRaised = useRef(false);
  useEffect(() => {
    if (!shouldFocusKeyboard || wasRaised.current) return;
    wasRaised.current = true;
    // A screen that is still sliding in would lose the keyboard again.
    const timer = setTimeout(() => input.current?.focus(), 100);
    return () => clearTimeout(timer);
  }, [shouldFocusKeyboard]);

  const placeholder = placeholderFor(props.searchHint, suggestion);
  const hasEndButton = showIconRight || !isEmpty;
  return (
    <Touchable
      accessible={false}
      activeOpacity={1}
      onPress={() => latest.current.onViewPress?.()}
      style={[
        styles.whole,
        isSearchHeaderEnabled && styles.header,
        isShippingScreen && styles.wholeBordered,
        props.containerStyle,
      ]}
    >
      {props.showBackArrow && <BackArrow onBackPress={props.onLeftButtonPress} style={styles.back} />}
      <View
        style={[
          barLook({ isTokenLook, isSearchHeaderEnabled, isShippingScreen, isCancelShown }),
          props.searchBarStyle,
        ]}
      >
        <SearchIcon
          isSearchHeaderEnabled={isSearchHeaderEnabled}
          isIdle={showIconRight && isEmpty}
          isTokenLook={isTokenLook}
          onPress={() => (editable ? input.current?.focus() : props.onViewPress?.())}
        />
        <TextInput
          ref={input}
          value={text}
          onChangeText={change}
          onFocus={() => editable && showCancel(true)}
          onSubmitEditing={submit}
          editable={editable}
          pointerEvents={editable ? 'auto' : 'none'}
          aria-label={placeholder || suggestion}
          placeholder={placeholder}
          placeholderTextColor={theme.form.placeholderColor}
          {...emptyDirection(text)}
          inputMode="search"
          returnKeyType="search"
          submitBehavior="submit"
          autoCorrect={false}
          autoCapitalize={PlatformUtils.isIOS() ? 'sentences' : 'none'}
          underlineColorAndroid="transparent"
          style={[
            styles.input,
            !hasEndButton && !props.showScanIcon && styles.lastInput,
            isTokenLook && styles.tokenInput,
            editable && noRing,
            props.textInputStyle,
          ]}
          testID="tiSearchInput"
        />
        {suggestion && isEmpty && (
          <SuggestionView
            suggestion={suggestion}
            isLast={!hasEndButton && !props.showScanIcon}
            isNarrow={props.isNarrow}
          />
        )}
        {hasEndButton && (
          <EndButton
            isEmpty={isEmpty}
            isShippingScreen={isShippingScreen}
            isTokenLook={isTokenLook}
            onPress={isEmpty ? () => props.triggerModal?.(true) : clear}
          />
        )}
        {props.showScanIcon && (
          <ScanButton isTyping={!isEmpty} hasRoom={editable} onPress={() => props.onScanPress?.()} />
        )}
      </View>
      {isCancelShown && (
        <Button
          type="link"
          textType="bold"
          title={StringUtils.toTitleCase(t('common:cancel'))}
          titleStyle={styles.cancelTitle}
          containerStyle={styles.cancel}
          onPress={cancel}
          testIdButton="btnCancel"
        />
      )}
    </Touchable>
  );
}

/** Placeholder of the empty bar; nothing while a suggestion replaces it. */
function placeholderFor(searchHint: string | undefined, suggestion: string | undefined): string {
  if (isHybris) {
    return searchHint || ConfigHelper.getSearchPlaceholder() || t('discovery:searchPlaceHolder');
  }
  if (suggestion !== undefined) return suggestion ? '' : t('common:defaultSearchLabel');
  return searchHint || t('discovery:searchPlaceHolder');
}

/** The search field, and the face of screens that search. */
export const SearchBar = withLatestHandlers(SearchBarView);
