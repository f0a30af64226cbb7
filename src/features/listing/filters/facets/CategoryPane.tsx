import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import type { Filter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { categoryNames } from '@/features/search/services/categoryNames';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  filter: Filter;
  /** The chosen category; empty for all. */
  current: string;
  /** The listing's own category, whose parent can't be opened. */
  top?: string;
  onChoose: (code: string) => void;
}

/** The closest known category above, or none. Codes may have hyphens of their own. */
function parentOf(code: string, top: string): string {
  const parent = code.split('-').slice(0, -1).join('-');
  return !parent || parent === top || categoryNames.has(parent) ? parent : parentOf(parent, top);
}

/** Keeps the largest of several categories with the same name. */
const removeSameNames = (options: readonly FilterOption[]): FilterOption[] => {
  const best = new Map<string, FilterOption>();
  for (const option of options) {
    const largest = best.get(option.displayTitle);
    if (!largest || option.count > largest.count) best.set(option.displayTitle, option);
  }
  return [...best.values()];
};

/** Subcategories to open, and a way back to the parent category. */
export function CategoryPane({ filter, current, top = '', onChoose }: Props) {
  const { t } = useTranslation();
  const name = categoryNames.of(current);
  return (
    <View>
      {current !== '' && current !== top && (
        <Touchable
          onPress={() => onChoose(parentOf(current, top))}
          aria-label={t('discovery:upFrom', { category: name })}
          style={[styles.row, styles.current]}
          testID="btnCategoryBack"
        >
          <FontIcon name="chevron-back" size={14} />
          <Text textType="bold" style={styles.title}>
            {name}
          </Text>
          <FontIcon name="check" size={12} />
        </Touchable>
      )}
      {removeSameNames(filter.options)
        .filter(({ key }) => key !== current)
        .map(({ key, displayTitle, count }) => (
          <Touchable
            key={key}
            onPress={() => onChoose(String(key))}
            style={styles.row}
            testID={`category_${key}`}
          >
            <Text style={styles.title}>{displayTitle}</Text>
            <Text type="small" isQuiet>
              {count}
            </Text>
          </Touchable>
        ))}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: layout.screenPadding,
  },
  current: { borderBottomWidth: 1, borderColor: colors.lightGray },
  title: { flex: 1 },
}));
