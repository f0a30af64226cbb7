import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Pill } from '@/components/button/Pill';
import { SectionTitle } from '@/components/text/SectionTitle';
import { DepartmentTiles } from '@/features/listing/components/DepartmentTiles';
import type { DepartmentEntry } from '@/features/search/services/departments';
import type { RecentSearch } from '@/features/search/services/recentSearches';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';

interface Props {
  recentSearches: readonly RecentSearch[];
  /** Missing until they have loaded. */
  departments?: readonly DepartmentEntry[];
  onRecentSearchClicked: (text: string) => void;
  clearRecentSearches: () => void;
  onDepartmentPress: (department: DepartmentEntry) => void;
  /** Popular searches. */
  children?: ReactNode;
}

/** Content of the search screen before anything is typed. */
export function DefaultSearchList({
  recentSearches,
  departments,
  onRecentSearchClicked,
  clearRecentSearches,
  onDepartmentPress,
  children,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.whole} testID="viwDefaultSearchList">
      <ScrollView keyboardDismissMode="on-drag" testID="slDefaultSearchList">
        {recentSearches.length > 0 && (
          <>
            <SectionTitle
              title={t('discovery:newRecentSeaches')}
              action={t('discovery:clearHistory')}
              onActionPress={clearRecentSearches}
              testIdAction="ClearHistory"
              testID="recentSearchs"
            />
            <View style={styles.recent}>
              {recentSearches.map(({ searchItem }, at) => (
                <Pill
                  key={searchItem}
                  title={searchItem}
                  isSoft
                  onPress={() => onRecentSearchClicked(searchItem)}
                  testID={`RecentSearch${at}`}
                />
              ))}
            </View>
          </>
        )}
        <DepartmentTiles departments={departments} onPress={onDepartmentPress} />
        {/* Popular searches wait for the departments, which would push them away. */}
        {departments && children}
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  whole: { flex: 1 },
  recent: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: layout.screenPadding,
    paddingBottom: 16,
  },
}));
