import { useInsets } from '@/components/base/useInsets';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Leads back to the head of a long list. */
export function ScrollToTop({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { bottom } = useInsets();
  return (
    <Touchable
      onPress={onPress}
      aria-label={t('discovery:toTop')}
      testID="btnScrollToTop"
      style={[styles.button, { bottom: bottom + ConfigHelper.sortAndScrollButtonBottomSpace() }]}
    >
      <FontIcon name="chevron-up" size={16} />
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  button: {
    position: 'absolute',
    end: layout.screenPadding,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0,0,0,0.18)',
  },
}));
