import { useContext, useRef, useState } from 'react';
import { View } from 'react-native';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { useInViewport } from '@/platform/Viewport';
import { createStyles } from '@/theme/createStyles';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { openRecommended } from './openRecommended';
import { PersonalContext } from './PersonalPage';

const events = { pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT_HOME };

/** One rail of the engine, by its name there. */
export function EngineRail({ name, slotId }: { name: string; slotId?: string }) {
  const frame = useRef<View>(null);
  const [isReached, setReached] = useState(false);
  const { rails = [] } = useContext(PersonalContext) ?? {};
  const rail = rails.find(({ template }) => template === name);
  useInViewport(frame, (isVisible) => isVisible && setReached(true), rail !== undefined && !isReached);
  return (
    <View ref={frame} style={styles.rail}>
      <RecommendationRail
        rail={rail ?? null}
        events={events}
        isReached={isReached}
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
