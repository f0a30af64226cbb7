import { useContext } from 'react';
import { View } from 'react-native';
import { useListSheet } from '@/features/favourites/components/useListSheet';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { openRecommended } from './openRecommended';
import { PersonalContext } from './PersonalPage';

/** Products of a rail that fit on the screen. */
const FITTING = 2;

/** The rail of recommended products with this name at the engine. */
export function EngineRail({ name, slotId }: { name: string; slotId?: string }) {
  const { rails = [] } = useContext(PersonalContext) ?? {};
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const lists = useListSheet('Home');
  const rail = rails.find(({ template }) => template === name);
  const viewAll = {
    title: t('discovery:viewAllProducts'),
    onPress: () => navigation.navigate('homeRecommendationScreen', { recommendations: rail, slotId }),
  };
  return (
    <View style={styles.rail}>
      <RecommendationRail
        rail={rail ?? null}
        action={isHybris && rail && rail.products.length > FITTING ? viewAll : undefined}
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
