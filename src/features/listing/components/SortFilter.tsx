import { memo } from 'react';
import { useInsets } from '@/components/base/useInsets';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

const WIDTH = 186;

/** Floats over a listing and puts the best sellers first. */
export const SortFilter = memo(function SortFilter({ enableSortFilter }: { enableSortFilter: () => void }) {
  const { t } = useTranslation();
  const { bottom } = useInsets();
  return (
    <Touchable
      onPress={enableSortFilter}
      testID="btnSortFilter"
      style={[styles.pill, { bottom: bottom + ConfigHelper.sortAndScrollButtonBottomSpace() }]}
    >
      <Picture source={Images.sortIcon} resizeMode="contain" style={styles.icon} />
      <Text type="small">{t('discovery:sortByBestseller')}</Text>
    </Touchable>
  );
});

const styles = createStyles(({ colors, viewport }) => ({
  pill: {
    position: 'absolute',
    left: viewport.width / 2 - WIDTH / 2,
    width: WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 80,
    opacity: 0.89,
    backgroundColor: colors.white,
    boxShadow: '0 1px 2px rgba(0,0,0,0.1)',
  },
  icon: { width: 16, height: 16 },
}));
