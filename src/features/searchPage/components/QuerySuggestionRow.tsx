import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { HighlightedText } from '@/components/text/HighlightedText';
import type { QuerySuggestion } from '@/features/search/models/Suggestions';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { capitalizeFirstLetter } from '@/utils/capitals';

export interface SearchControls {
  /** The text in the field now. */
  searchQuery: string;
  onQuerySuggestionPress: (suggestion: QuerySuggestion) => void;
  updateSearchString: (text: string) => void;
}

interface Props extends SearchControls {
  querySuggestion: QuerySuggestion;
  index: number;
}

/** A suggested text. Pressing it searches, its arrow puts it into the field. */
export function QuerySuggestionRow({
  querySuggestion,
  index,
  searchQuery,
  onQuerySuggestionPress,
  updateSearchString,
}: Props) {
  const { t } = useTranslation();
  const text = capitalizeFirstLetter(querySuggestion.query.toLowerCase());
  return (
    <View style={styles.row}>
      <Touchable
        onPress={() => onQuerySuggestionPress(querySuggestion)}
        style={styles.search}
        testID={`QuerySuggestion${index}`}
      >
        <FontIcon name="search" size={16} color={theme.colors.gray} />
        <HighlightedText
          textToHighlight={text}
          searchWords={[searchQuery.trim()].filter(Boolean)}
          textStyle={styles.text}
          secondChunkStyle={styles.completion}
          numberOfLines={1}
        />
      </Touchable>
      <Touchable
        onPress={() => updateSearchString(text)}
        hitSlop={12}
        aria-label={t('discovery:useSuggestion', { text })}
      >
        <Picture source={Images.searchCompletion} style={styles.arrow} />
      </Touchable>
    </View>
  );
}

const styles = createStyles(({ font, layout }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 48,
    paddingHorizontal: layout.screenPadding,
  },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, height: 48 },
  text: { flex: 1 },
  completion: font.fontStyle.bold,
  arrow: { width: 16, height: 16, transform: [{ scaleX: I18nService.isRTL ? -1 : 1 }] },
}));
