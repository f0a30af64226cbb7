import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME } from '@/components/text/textDesign';
import type { AnyFilter } from '@/features/search/models/Filter';
import { titlesOfChoices } from '@/features/search/services/titlesOfChoices';
import { wordList } from '@/i18n/wordList';
import type { ActiveFacet } from '@/models/FilterKeys';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  facets: readonly AnyFilter[];
  active: readonly ActiveFacet[];
  openKey?: string;
  label: string;
  onOpen: (key: string) => void;
}

/** Facets below each other, with their active choices. */
export const FacetColumn = ({ facets, active, openKey, label, onOpen }: Props) => (
  <ScrollView style={styles.column} showsVerticalScrollIndicator={false}>
    <ChoiceGroup role="tablist" aria-label={label}>
      {facets.map((filter, index) => {
        const isOpen = filter.key === openKey;
        const choiceTitles = titlesOfChoices(filter, active);
        return (
          <Touchable
            key={filter.key}
            onPress={() => onOpen(filter.key)}
            role="tab"
            aria-selected={isOpen}
            style={[styles.row, isOpen && { backgroundColor: theme.colors.primaryLightColor }]}
            testID={`RefineElements${index}`}
          >
            <View style={[styles.bar, isOpen && { backgroundColor: theme.colors.aquaTwo }]} />
            <View style={styles.words}>
              <Text
                textType={isOpen || choiceTitles.length > 0 ? 'bold' : 'normal'}
                maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}
              >
                {filter.title}
              </Text>
              {choiceTitles.length > 0 && (
                <Text type="small" numberOfLines={1} style={styles.chosen}>
                  {wordList(choiceTitles)}
                </Text>
              )}
            </View>
          </Touchable>
        );
      })}
    </ChoiceGroup>
  </ScrollView>
);

const styles = createStyles(({ colors }) => ({
  column: { width: '36%', flexGrow: 0, flexShrink: 0, backgroundColor: colors.whiteSmoke },
  row: { flexDirection: 'row', minHeight: 52, borderBottomWidth: 1, borderColor: colors.lightestGray },
  bar: { width: 3 },
  words: { flex: 1, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 12 },
  chosen: { color: colors.greyCore },
}));
