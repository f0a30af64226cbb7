import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { type Judgement, PurchaseReviewSheet } from '@/components/product/PurchaseReviewSheet';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { reviewsOnce } from '@/features/account/services/reviewsOnce';
import { useTranslation } from '@/i18n/useTranslation';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { HomeActions, type Json } from '../state/HomeActions';
import { saveReviews } from './saveReviews';

/** The most products that a shopper is asked to rate at once. */
const MAX_PRODUCTS = 5;

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

interface Props {
  purchases: readonly Json[];
  isCard: boolean;
}

/** Opens the sheet with the stars. */
export function ReviewPromptBanner({ purchases, isCard }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [isOpen, setOpen] = useState(false);
  const [send] = useState(() => reviewsOnce(saveReviews));
  const products = purchases.slice(0, MAX_PRODUCTS).map(({ code, name, imageUrl }) => ({
    code: textOf(code),
    name: textOf(name),
    picture: textOf(imageUrl),
  }));

  function open(): void {
    setOpen(true);
    LocalStorage.set(LocalStorageKeys.REVIEW_MODAL_SHOWN, 'true');
  }
  const hide = () => dispatch(HomeActions.hideReviewPrompt());
  async function submit(judgements: Judgement[]): Promise<readonly string[]> {
    const failedCodes = await send(judgements);
    if (failedCodes.length === 0) {
      AlertHelper.success({ message: t('myAccount:reviewsSaved') });
      hide();
    }
    return failedCodes;
  }
  return (
    <View style={[styles.banner, isCard ? styles.card : styles.line]} testID="reviewPrompt">
      <Text style={styles.words}>{t('myAccount:reviewPrompt')}</Text>
      <Button
        type="link"
        title={t('myAccount:reviewPromptAction')}
        onPress={open}
        testIdButton="btnReviewPrompt"
      />
      <Touchable onPress={hide} hitSlop={8} aria-label={t('common:close')} testID="btnHideReviewPrompt">
        <FontIcon name="clear" size={16} color={theme.colors.gray} />
      </Touchable>
      <PurchaseReviewSheet
        products={products}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        onSubmit={submit}
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
  },
  line: {
    paddingHorizontal: layout.screenPadding,
    borderTopWidth: 1,
    borderColor: colors.veryLightGray,
    backgroundColor: colors.white,
  },
  card: {
    marginTop: 24,
    marginHorizontal: layout.screenPadding,
    paddingHorizontal: 16,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: colors.whiteSmoke,
  },
  words: { flex: 1 },
}));
