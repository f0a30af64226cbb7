import { View } from 'react-native';
import { Pill } from '@/components/button/Pill';
import { PillRow } from '@/components/button/PillRow';
import { FontIcon } from '@/components/text/FontIcon';
import type { AnyFilter } from '@/features/search/models/Filter';
import { facetsOf } from '@/features/search/services/facetChoices';
import { isShownChoice, nameOfChoice } from '@/features/search/services/filterKinds';
import { titlesOfChoices } from '@/features/search/services/titlesOfChoices';
import { useTranslation } from '@/i18n/useTranslation';
import { type ActiveFacet, FilterType } from '@/models/FilterKeys';
import { createStyles } from '@/theme/createStyles';
import { capitalizeFirstLetter } from '@/utils/capitals';
import type { FilterChange } from '../useRefineSession';

function textOf(facet: ActiveFacet, facets: readonly AnyFilter[]): string {
  const [title] = facets.flatMap((filter) => titlesOfChoices(filter, [facet]));
  return capitalizeFirstLetter(title ?? nameOfChoice(facet));
}

interface Props {
  facets: readonly AnyFilter[];
  active: readonly ActiveFacet[];
  onRemove: (change: FilterChange) => void;
}

/** Chosen filters. A press removes one. */
export function ChoicePills({ facets, active, onRemove }: Props) {
  const { t } = useTranslation();
  const removableChoices = active.filter(isShownChoice);
  if (removableChoices.length === 0) return null;
  const isBand = ({ key }: ActiveFacet) =>
    facets.flatMap(facetsOf).some((facet) => facet.key === key && facet.type === FilterType.Multiple);
  return (
    <View style={styles.row}>
      <PillRow testID="chosenFilters">
        {removableChoices.map((facet) => (
          <Pill
            key={`${facet.key}:${facet.value}`}
            title={textOf(facet, facets)}
            label={t('discovery:takeBack', { filter: textOf(facet, facets) })}
            isSoft
            icon={<FontIcon name="clear" size={10} />}
            onPress={() => onRemove({ facet, isAdded: false, isBand: isBand(facet) })}
            testID={`chosen_${facet.value}`}
          />
        ))}
      </PillRow>
    </View>
  );
}

const styles = createStyles(() => ({ row: { paddingTop: 10 } }));
