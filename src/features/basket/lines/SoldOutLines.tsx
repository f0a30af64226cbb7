import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { ErrorStrip } from '@/components/notice/ErrorStrip';
import { Text } from '@/components/text/Text';
import type { Cart } from '@/features/cart/models/Cart';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { CartActions } from '@/features/cart/state/CartActions';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { basketEvents } from '../basketEvents';
import { canSaveForLater, keyOf, mustBeRemoved } from './lineFacts';
import { pendingLines, usePendingLines } from './pendingLines';
import { saveForLater } from './saveForLater';

interface Props {
  cart: Cart;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

/** Lists the lines that can't be bought any more, to remove them all or move them to the favourites. */
export function SoldOutLines({ cart, isOpen, setOpen }: Props) {
  const { t } = useTranslation();
  const pendingRemovals = usePendingLines();
  const lines = flattenEntries(cart.entries).filter(
    (line) => mustBeRemoved(line) && pendingRemovals.every(({ key }) => key !== keyOf(line)),
  );
  const savableLines = lines.filter(canSaveForLater);
  const dispatch = useDispatch();
  // Forgotten when the shopper leaves: by the next visit the lines may be in stock again, or another shopper's.
  useFocusEffect(
    useCallback(
      () => () => {
        setOpen(false);
        dispatch(CartActions.saveRefusedArticles({}));
      },
      [setOpen, dispatch],
    ),
  );

  function open(): void {
    setOpen(true);
    basketEvents.trackSoldOutViewed(lines);
  }
  function moveAll(): void {
    setOpen(false);
    basketEvents.trackSoldOutSaved(savableLines);
    saveForLater(...savableLines);
  }
  function removeAll(): void {
    setOpen(false);
    for (const line of lines) pendingLines.startRemoval(line);
    pendingLines.flush();
  }

  return (
    <>
      {lines.length > 0 && (
        <ErrorStrip title={t('checkOut:oosTitleMessage')} testID="soldOutLines">
          <Button
            type="ghost"
            size="small"
            title={t('checkOut:viewAllOOS')}
            onPress={open}
            testIdButton="btnEditBasketItems"
          />
        </ErrorStrip>
      )}
      <BottomSheetModal
        isModalVisible={isOpen && lines.length > 0}
        onCloseModal={() => setOpen(false)}
        testID="soldOutSheet"
        content={
          <View style={styles.sheet}>
            <View style={styles.words}>
              <Text role="heading" textType="bold" type="medium">
                {t('checkOut:oosTitleMessage')}
              </Text>
              {savableLines.length > 0 && <Text isQuiet>{t('checkOut:oosSheetText')}</Text>}
            </View>
            <ScrollView style={styles.rows}>
              {lines.map((line) => (
                <View key={keyOf(line)} style={styles.row}>
                  <View style={styles.frame}>
                    <Picture source={line.thumbnailImage} style={styles.picture} />
                  </View>
                  <Text numberOfLines={2} style={styles.text}>
                    {line.productName}
                  </Text>
                </View>
              ))}
            </ScrollView>
            {savableLines.length > 0 && (
              <Button title={t('checkOut:oosMoveAll')} onPress={moveAll} testIdButton="btnMoveSoldOut" />
            )}
            <Button
              type="ghost"
              title={t('checkOut:removeItems')}
              onPress={removeAll}
              testIdButton="btnRemoveSoldOut"
            />
          </View>
        }
      />
    </>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  text: { flex: 1 },
  sheet: { paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 16 },
  words: { gap: 4 },
  rows: { maxHeight: 320 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 76 },
  frame: { borderRadius: 8, overflow: 'hidden', backgroundColor: colors.whiteSmoke },
  picture: { width: 48, height: 64 },
}));
