import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { ErrorText } from '@/components/text/ErrorText';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { useRequest } from '@/store/useRequest';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { SavedList } from '../models/SavedList';
import type { ListResult } from '../services/listCore';
import { ListNameForm } from './ListNameForm';
import { nameOfList } from './nameOfList';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  text: string;
  /** Called whenever the sheet opens. */
  load: () => Promise<readonly SavedList[]>;
  /** Adds the product to the pressed list, or removes it. */
  onListPress: (list: SavedList) => Promise<ListResult>;
  onCreate: (name: string) => Promise<ListResult>;
}

/** The shopper's lists to choose from, and a new one. */
export function ListPicker({ isVisible, onClose, title, text, load, onListPress, onCreate }: Props) {
  const { t } = useTranslation();
  // The sheet may be open for another product by the time of a late response.
  const { data: lists, error, reload } = useRequest(load);
  const [isNaming, setNaming] = useState(false);
  const [busy, setBusy] = useState('');
  const [isReminded, setReminded] = useState(false);
  /** The shopper has chosen a list, or taken the product out of one. */
  const [hasChanged, setChanged] = useState(false);
  const isChosen = lists?.some(({ isProductInWishList }) => isProductInWishList) ?? false;

  useEffect(() => {
    if (!isVisible) return;
    setNaming(false);
    setReminded(false);
    setChanged(false);
    reload({ isEmptied: true });
  }, [isVisible, reload]);

  async function choose(list: SavedList): Promise<void> {
    setBusy(list.guid);
    const { success, message } = await onListPress(list);
    if (success) setChanged(true);
    else if (message) AlertHelper.error({ message });
    await reload();
    setBusy('');
  }

  async function create(name: string): Promise<ListResult> {
    const result = await onCreate(name);
    // A list may have been made although the product did not get into it.
    await reload();
    if (result.success) setNaming(false);
    return result;
  }

  /** Broadleaf reminds the shopper once to choose a list, but not after the product was removed from one. */
  function finish(): void {
    if (isHybris || isChosen || hasChanged || isReminded || !lists?.length) onClose();
    else setReminded(true);
  }

  const rows = (
    <ScrollView nestedScrollEnabled style={styles.rows}>
      <Touchable style={styles.row} onPress={() => setNaming(true)} testID="btnNewList">
        <View style={[styles.picture, styles.plus]}>
          <FontIcon name="plus" size={18} color={theme.colors.aquaTwo} />
        </View>
        <Text textType="bold" style={styles.name}>
          {t('myAccount:createListTitle')}
        </Text>
      </Touchable>
      {lists?.map((list) => (
        <Touchable
          key={list.guid}
          style={styles.row}
          disabled={busy !== ''}
          onPress={() => choose(list)}
          role="checkbox"
          aria-checked={list.isProductInWishList ?? false}
          testID={`pickList_${list.displayName}`}
        >
          <View style={styles.picture}>
            <Picture source={list.pictures[0] ?? ''} style={styles.fill} />
          </View>
          <View style={styles.name}>
            <Text numberOfLines={1}>{nameOfList(list.displayName)}</Text>
            <Text type="small" isQuiet>
              {t('discovery:productsFound', { count: list.count })}
            </Text>
          </View>
          {list.isProductInWishList && <FontIcon name="tick" size={20} color={theme.colors.green} />}
        </Touchable>
      ))}
    </ScrollView>
  );

  return (
    <TitledSheet
      isVisible={isVisible}
      onClose={onClose}
      title={isNaming ? t('myAccount:createListTitle') : title}
      text={isNaming ? `${t('myAccount:createListSubtitle1')}\n${t('myAccount:createListSubtitle2')}` : text}
      onBack={isNaming ? () => setNaming(false) : undefined}
      testID="listPicker"
    >
      {isReminded && !isChosen && !isNaming && (
        <ErrorText style={styles.reminder} testID="chooseAList">
          {t('discovery:pleaseChooseAList')}
        </ErrorText>
      )}
      {isNaming ? (
        <ListNameForm action={t('myAccount:createList')} onSubmit={create} />
      ) : error ? (
        <ErrorRetryView text={t('common:pageFailed')} onPress={reload} />
      ) : lists ? (
        rows
      ) : (
        <View style={styles.waiting}>
          <LoadingSpinner visible />
        </View>
      )}
      {!isNaming && <Button title={t('common:done')} onPress={finish} testIdButton="btnListsDone" />}
    </TitledSheet>
  );
}

const styles = createStyles(({ colors }) => ({
  reminder: { color: colors.errorRed },
  rows: { maxHeight: 320 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 68 },
  picture: { width: 52, height: 52, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.whiteSmoke },
  fill: { width: '100%', height: '100%' },
  plus: { alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1 },
  waiting: { height: 160 },
}));
