import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Divider } from '@/components/list/Divider';
import { TilePrice } from '@/components/product/TilePrice';
import { SectionTitle } from '@/components/text/SectionTitle';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { SuggestionProduct } from '@/features/search/models/SuggestionProduct';
import type { ProductCategory } from '@/features/search/models/Suggestions';
import { isolateText } from '@/i18n/isolateText';
import { useTranslation } from '@/i18n/useTranslation';
import { ownDirection } from '@/i18n/wordList';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { removeDuplicates } from '@/utils/removeDuplicates';
import type { Matches } from '../hooks/useSuggestions';
import { QuerySuggestionRow, type SearchControls } from './QuerySuggestionRow';

interface Props extends SearchControls {
  matches: Matches;
  onSuggestionPress: (category: ProductCategory) => void;
  onTopResultPress: (product: SuggestionProduct) => void;
}

/** Categories and products are to be seen without scrolling. */
const MOST_TEXTS = 6;

/** Texts, categories and products for the typed text, which itself appears when there is no suggestion. */
export function SearchSuggestionList({
  matches: { query, texts, categories: allCategories, products },
  onSuggestionPress,
  onTopResultPress,
  ...controls
}: Props) {
  const { t } = useTranslation();
  const rows =
    texts.length > 0 ? texts.slice(0, MOST_TEXTS) : [{ query: controls.searchQuery, objectID: '' }];
  // Departments may share a category's name. Only the one with the most products is shown.
  const categories = removeDuplicates(allCategories, ({ title }) => title);
  return (
    <ScrollView keyboardShouldPersistTaps="always" keyboardDismissMode="on-drag" testID="searchSuggestions">
      {!ConfigHelper.isQuerySuggestionDisabled() &&
        rows.map((suggestion, index) => (
          <QuerySuggestionRow
            {...controls}
            key={suggestion.query}
            index={index}
            querySuggestion={suggestion}
          />
        ))}
      <Divider />
      {categories.length > 0 && <SectionTitle title={t('discovery:categoriesSmall')} />}
      {categories.map((category, at) => (
        <Touchable
          key={category.id}
          onPress={() => onSuggestionPress(category)}
          style={styles.category}
          testID={`CategorySuggestion${at}`}
        >
          <Text numberOfLines={1} style={styles.text}>
            {isolateText(query) !== query && ownDirection()}
            <Text textType="bold">{isolateText(query)}</Text>
            {` ${t('discovery:inCategory', { category: category.title })}`}
          </Text>
          <Text type="small" style={styles.count}>
            {category.count}
          </Text>
        </Touchable>
      ))}
      {products.length > 0 && <SectionTitle title={t('discovery:suggestedProducts')} />}
      {products.map((product, at) => (
        <Touchable
          key={product.id}
          onPress={() => onTopResultPress(product)}
          style={styles.product}
          testID={`ProductSuggestion${at}`}
        >
          <Picture source={product.thumbnail} resizeMode="contain" style={styles.picture} />
          <View style={styles.text}>
            <Text numberOfLines={2}>{product.displayName}</Text>
            <Text type="small" numberOfLines={1} style={styles.count}>
              {product.manufacturer || product.concept}
            </Text>
            {!isHybris && <TilePrice price={product.price} wasPrice={product.wasPrice} />}
          </View>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = createStyles(({ colors, layout }) => {
  const row = {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: layout.screenPadding,
    gap: 12,
  } as const;
  return {
    category: { ...row, minHeight: 44 },
    product: { ...row, paddingVertical: 8 },
    text: { flex: 1 },
    count: { color: colors.gray },
    picture: { width: 52, height: 52, borderRadius: 6, backgroundColor: colors.whiteSmoke },
  };
});
