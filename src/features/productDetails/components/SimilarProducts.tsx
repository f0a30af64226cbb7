import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME } from '@/components/text/textDesign';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import type { ProductHistory } from '../history/useProductHistory';
import { useRailOfProduct } from '../hooks/useRailOfProduct';
import { EngineRail } from './EngineRail';

interface Props {
  /** Code of the page's product. */
  code: string;
  history: ProductHistory;
}

/** The button to similar products over the pictures, once the engine has named some. */
export function SimilarProducts({ code, history }: Props) {
  const { t } = useTranslation();
  const rail = useRailOfProduct(RailSelector.viewSimilarRecommendations, code);
  const [isOpen, setOpen] = useState(false);
  if (!rail) return null;
  const close = () => setOpen(false);
  return (
    <>
      <Touchable
        activeOpacity={0.5}
        onPress={() => setOpen(true)}
        hitSlop={8}
        style={styles.button}
        testID="btnViewSimilar"
      >
        <Picture source={Images.viewSimilar} resizeMode="contain" style={styles.icon} />
        <Text type="increasedRegular" maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}>
          {t('discovery:viewSimilar')}
        </Text>
      </Touchable>
      <TitledSheet
        title={rail.title || t('discovery:viewSimilar')}
        isVisible={isOpen}
        onClose={close}
        testID="similarProducts"
      >
        <View style={styles.rail}>
          <EngineRail
            rail={rail}
            events="similar"
            hasTitle={false}
            isReached
            history={history}
            onPress={close}
          />
        </View>
      </TitledSheet>
    </>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  button: {
    position: 'absolute',
    bottom: 16,
    start: layout.screenPadding,
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.08,
    shadowRadius: 10,
    elevation: 4,
  },
  icon: { width: 16, height: 16 },
  // The rail uses the sheet's full width, and has its own distance to the title.
  rail: { marginTop: -16, marginHorizontal: -layout.screenPadding },
}));
