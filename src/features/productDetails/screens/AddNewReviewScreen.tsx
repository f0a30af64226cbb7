import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { z } from 'zod';
import { errorAfterChange } from '@/api/errorAfterChange';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { FormTextInput } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { StarRating } from '@/components/form/StarRating';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { useFormField } from '@/components/form/useFormField';
import { useFormProps } from '@/components/form/useFormProps';
import { WithFieldError } from '@/components/form/WithFieldError';
import { Image } from '@/components/image/Image';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';

export interface ReviewedProduct {
  code: string;
  name: string;
  picture: string;
}

interface Review {
  rating: number;
  headline: string;
  comment: string;
  alias: string;
}

const schema = () =>
  z.object({
    rating: z.number().min(1, I18nService.t('discovery:chooseStars')),
    headline: fieldRules.filled('discovery:headlineMissing'),
    comment: z.string(),
    alias: fieldRules.filled('discovery:aliasMissing'),
  });

/** The form for a product review. The shop checks reviews before they are published. */
export function AddNewReviewScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { productToReview } = useParams<'addANewReview'>();
  const { code = '', name = '', picture = '' } = productToReview ?? {};
  const profile = useSelector(UserSelector.getUserProfile);
  const form = useFormProps<Review>({
    initialValues: { rating: 0, headline: '', comment: '', alias: profile?.firstName ?? '' },
    validate: FormUtils.validate(schema),
    async onSubmit(review) {
      try {
        await ProductDetailService.addProductReview(code, review);
      } catch (error) {
        throw errorAfterChange(error);
      }
      AlertHelper.success({ title: t('discovery:reviewSent'), message: t('discovery:reviewIsRead') });
      navigation.goBack();
    },
  });
  const stars = useFormField({ formProps: form, name: 'rating' });
  const text = (field: 'headline' | 'comment' | 'alias', label: string, more = {}) => (
    <FormField label={label}>
      <FormTextInput formProps={form} name={field} testID={`txtReview_${field}`} {...more} />
    </FormField>
  );
  return (
    <ToolbarPage title={t('discovery:writeReview')}>
      <AboveKeyboard>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.product}>
            <Image uri={picture} width={72} height={90} resizeMode="cover" style={styles.picture} />
            <Text style={styles.name} numberOfLines={3}>
              {name}
            </Text>
          </View>
          <View ref={stars.place} style={styles.stars}>
            <Text textType="bold">{t('discovery:howManyStars')}</Text>
            <WithFieldError error={stars.error} testId="reviewStars">
              <StarRating
                aria-label={t('discovery:howManyStars')}
                rating={Number(stars.value)}
                size={34}
                onPress={stars.setValue}
              />
            </WithFieldError>
          </View>
          {text('headline', t('discovery:reviewHeadline'), { maxLength: 80 })}
          {text('comment', t('discovery:reviewComment'), { maxLength: 1000, multiline: true })}
          {text('alias', t('discovery:reviewAlias'), { maxLength: 40, autoComplete: 'given-name' })}
          <FormButton formProps={form} title={t('discovery:sendReview')} />
        </ScrollView>
      </AboveKeyboard>
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { padding: layout.screenPadding, gap: 16 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.snow },
  name: { flex: 1 },
  stars: { gap: 8 },
}));
