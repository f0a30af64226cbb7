import { useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { TextField } from '@/components/form/TextField';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** In a browser, a press on the cross or on "Cancel" blurs the field first, which must not search. */
const LEAVING = 150;

interface Props {
  keyword: string;
  onSearch: (keyword: string) => void;
  /** Called when text and category are cleared. */
  onCancel: () => void;
}

/** Searches once the shopper has finished the word. */
export function OfferSearch({ keyword, onSearch, onCancel }: Props) {
  const { t } = useTranslation();
  const [text, setText] = useState(keyword);
  const [isIn, setIn] = useState(false);
  const blurTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => setText(keyword), [keyword]);
  useEffect(() => () => clearTimeout(blurTimer.current), []);

  const search = () => onSearch(text.trim());
  const leave = () => {
    blurTimer.current = setTimeout(() => {
      setIn(false);
      search();
    }, LEAVING);
  };
  const clear = () => {
    clearTimeout(blurTimer.current);
    setText('');
  };
  const cancel = () => {
    clear();
    Keyboard.dismiss();
    setIn(false);
    onCancel();
  };
  return (
    <View style={styles.row}>
      <View style={styles.fill}>
        <TextField
          value={text}
          onValueChange={setText}
          label={t('common:entertainerPlaceHolder')}
          returnKeyType="search"
          onFocus={() => {
            clearTimeout(blurTimer.current);
            setIn(true);
          }}
          onSubmitEditing={search}
          onBlur={leave}
          testID="txtOfferSearch"
        />
        {text !== '' && (
          <Touchable
            aria-label={t('common:clear')}
            hitSlop={10}
            onPress={clear}
            style={styles.clear}
            testID="btnClearSearch"
          >
            <Picture source={Images.closeIcon} resizeMode="contain" style={styles.cross} />
          </Touchable>
        )}
      </View>
      {(isIn || text !== '' || keyword !== '') && (
        <Button
          type="link"
          textType="bold"
          title={t('common:cancel')}
          onPress={cancel}
          testIdButton="btnCancelSearch"
        />
      )}
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: layout.screenPadding },
  fill: { flex: 1 },
  clear: { position: 'absolute', end: 14, top: 0, bottom: 0, justifyContent: 'center' },
  cross: { width: 14, height: 14 },
}));
