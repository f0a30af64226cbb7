import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { Text } from '@/components/text/Text';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Suggestion } from '../facts/suggestions';

interface Props {
  suggestions: readonly Suggestion[];
  openLink: (address: string) => void;
}

/** Links to listings of similar products. */
export function SuggestionChips({ suggestions, openLink }: Props) {
  const { t } = useTranslation();
  if (suggestions.length === 0) return null;
  function press({ url, event }: Suggestion): void {
    if (event) RecommendationsService.trackMonetateABTest(event);
    openLink(url);
  }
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
            <OnwardSign size={10} color={theme.colors.gray} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  // The row uses the screen's full width.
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
