import { useState } from 'react';
import { View } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Button } from '../button/Button';
import { StarRating } from '../form/StarRating';
import { TextField } from '../form/TextField';
import { Image } from '../image/Image';
import { BottomSheetModal } from '../modal/BottomSheetModal';
import { ErrorText } from '../text/ErrorText';
import { Text } from '../text/Text';

export interface BoughtProduct {
  code: string;
  name: string;
  picture: string;
  /** The shopper's earlier rating. */
  rating?: number;
}

export interface Judgement {
  code: string;
  rating: number;
  comment: string;
}

interface Props {
  products: readonly BoughtProduct[];
  isVisible: boolean;
  onClose: () => void;
  /** Resolves to the codes of products whose review failed; the sheet then stays open and sends only these again. */
  onSubmit: (judgements: Judgement[]) => Promise<readonly string[]>;
}

const WORDS: (TextKey | undefined)[] = [
  undefined,
  'discovery:meh',
  'discovery:okay',
  'discovery:good',
  'discovery:fab',
  'discovery:awesome',
];

interface ItemProps {
  product: BoughtProduct;
  judgement?: Judgement;
  onChange: (judgement: Judgement) => void;
}

function PurchaseReviewItem({ product, judgement, onChange }: ItemProps) {
  const { t } = useTranslation();
  const { code, name, picture, rating: earlierRating = 0 } = product;
  const { rating, comment } = judgement ?? { rating: earlierRating, comment: '' };
  const word = WORDS[rating];
  return (
    <View style={styles.item} testID={`review_${code}`}>
      <Image uri={picture} width={72} height={90} resizeMode="cover" style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={2}>{name}</Text>
        <StarRating
          aria-label={name}
          rating={rating}
          onPress={(value) => onChange({ code, comment, rating: value })}
        />
        {word && (
          <Text type="small" textType="bold">
            {isHybris ? `${t(word)}!` : t(word)}
          </Text>
        )}
        {judgement && (
          <TextField
            value={comment}
            onValueChange={(value) => onChange({ code, rating, comment: value })}
            placeholder={t('checkOut:npsWouldYouLikeToTellUs')}
            aria-label={t('checkOut:npsWouldYouLikeToTellUs')}
            hideFloatingLabel
            maxLength={1000}
          />
        )}
      </View>
    </View>
  );
}

/** Stars, and an optional text, for articles that were bought together. The input stays when the sheet closes. */
export function PurchaseReviewSheet({ products, isVisible, onClose, onSubmit }: Props) {
  const { t } = useTranslation();
  const [judgementOf, setJudgements] = useState<Partial<Record<string, Judgement>>>({});
  const [saved] = useState(() => new Set<Judgement>());
  const [state, setState] = useState<'open' | 'empty' | 'sending' | 'failed'>('open');

  async function submit(): Promise<void> {
    const judgements = products.flatMap(({ code }) => judgementOf[code] ?? []);
    if (judgements.length === 0) return setState('empty');
    setState('sending');
    const failedCodes = await onSubmit(judgements.filter((judgement) => !saved.has(judgement)));
    for (const judgement of judgements) if (!failedCodes.includes(judgement.code)) saved.add(judgement);
    setState(failedCodes.length === 0 ? 'open' : 'failed');
    if (failedCodes.length > 0) return;
    setJudgements({});
    onClose();
  }
  function change(judgement: Judgement): void {
    setJudgements((now) => ({ ...now, [judgement.code]: judgement }));
    setState('open');
  }
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onClose}
      testID="reviewSheet"
      content={
        <ScrollView contentContainerStyle={styles.sheet}>
          <View style={styles.head}>
            <Text role="heading" type="large" textType="bold">
              {t('myAccount:rateProducts')}
            </Text>
            <Text isQuiet>{t('myAccount:rateProductsText')}</Text>
          </View>
          {products.map((product) => (
            <PurchaseReviewItem
              key={product.code}
              product={product}
              judgement={judgementOf[product.code]}
              onChange={change}
            />
          ))}
          {(state === 'empty' || state === 'failed') && (
            <ErrorText style={styles.failure}>
              {t(state === 'empty' ? 'myAccount:selectProductToRate' : 'myAccount:ratingFailed')}
            </ErrorText>
          )}
          <Button
            title={t('myAccount:sendMessage')}
            textType="bold"
            isBusy={state === 'sending'}
            onPress={submit}
            testIdButton="btnSendReviews"
          />
        </ScrollView>
      }
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  sheet: { gap: 20, paddingVertical: 12, paddingHorizontal: layout.screenPadding },
  head: { gap: 4 },
  item: { flexDirection: 'row', gap: 14 },
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.snow },
  words: { flex: 1, gap: 8 },
  failure: { color: colors.errorRed },
}));
