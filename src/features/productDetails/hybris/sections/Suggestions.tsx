import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { PageFacts } from '../pageFacts';
import { type Suggestion, suggestionsFor } from '../suggestions';

/** Where a shopper may look on who likes this product, but not quite. */
export function Suggestions({ product, variant, openLink }: PageFacts) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [category] = product.categories;
  if (category?.url.toLowerCase().includes('brands')) return null;
  const suggestions = suggestionsFor({
    category,
    brand: product.brand.name,
    colour: variant.selectedColor,
    size: variant.selectedSize,
  });
  function press({ url, event }: Suggestion): void {
    if (event) dispatch(RecommendationActions.sendABTestEvent({ eventName: event }));
    openLink(url);
  }
  if (suggestions.length === 0) return null;
  return (
    <View style={styles.block} testID="suggestions">
      <Text role="heading" type="medium" textType="bold">
        {t('discovery:dynamic_suggestions_title')}
      </Text>
      <View style={styles.chips}>
        {suggestions.map((suggestion) => (
          <Touchable key={suggestion.title} onPress={() => press(suggestion)} style={styles.chip}>
            <Text type="small" textType="medium">
              {suggestion.title}
            </Text>
            <FontIcon
              name={I18nService.select({ ltr: 'chevron-right', rtl: 'chevron-left' })}
              size={10}
              color={theme.colors.gray}
            />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  // From edge to edge of the screen.
  block: {
    gap: 12,
    marginHorizontal: -layout.screenPadding,
    padding: layout.screenPadding,
    backgroundColor: colors.snow,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
}));
