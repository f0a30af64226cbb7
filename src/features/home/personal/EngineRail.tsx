import { useContext } from 'react';
import { View } from 'react-native';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { createStyles } from '@/theme/createStyles';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { openRecommended } from './openRecommended';
import { PersonalContext } from './PersonalPage';

const events = { pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT_HOME };

/** One rail of the engine, by its name there. */
export function EngineRail({ name, slotId }: { name: string; slotId?: string }) {
  const { rails = [] } = useContext(PersonalContext) ?? {};
  const rail = rails.find(({ template }) => template === name);
  return (
    <View style={styles.rail}>
      <RecommendationRail
        rail={rail ?? null}
        events={events}
        heartsOn={ListNamesForScreens.home}
        onProductPress={(product, index) =>
          openRecommended(product, index, { name, title: rail?.title ?? '', slotId })
        }
      />
    </View>
  );
}

// As far from its neighbours as the editors' own rails.
const styles = createStyles(() => ({ rail: { marginTop: 12, marginBottom: -16 } }));
