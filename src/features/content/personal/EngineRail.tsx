import { useContext } from 'react';
import { View } from 'react-native';
import { useListSheet } from '@/features/favourites/components/useListSheet';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { openRecommended } from './openRecommended';
import { PersonalContext } from './PersonalPage';

/** The rail of recommended products with this name at the engine. */
export function EngineRail({ name, slotId }: { name: string; slotId?: string }) {
  const { rails = [] } = useContext(PersonalContext) ?? {};
  const lists = useListSheet('Home');
  const rail = rails.find(({ template }) => template === name);
  return (
    <View style={styles.rail}>
      <RecommendationRail
        rail={rail ?? null}
        heartsOn="Home"
        onListPress={isHybris ? undefined : lists.open}
        onProductPress={(product, index) =>
          openRecommended(product, index, { name, title: rail?.title ?? '', slotId })
        }
      />
      {lists.sheet}
    </View>
  );
}

// Same distance as between the editors' rails.
const styles = createStyles(() => ({ rail: { marginTop: 12, marginBottom: -16 } }));
