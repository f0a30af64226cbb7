import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Backdrop } from '@/components/modal/Backdrop';
import { PopUp } from '@/components/modal/PopUp';
import { BottomInset } from '@/components/toolbar/BottomInset';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { WebFrame } from '@/platform/WebFrame';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';

interface Props {
  /** The guide's page. */
  sizeGuideData: string;
  onClose: () => void;
}

/** Guides are laid out for the width of a screen, and shown at half their size. */
const viewportScript = (): string => {
  const { width, height } = theme.viewport;
  const content = `width=${width},height=${height}, initial-scale=0.5, maximum-scale=0.5, user-scalable=2.0`;
  return `const meta = document.createElement('meta'); meta.name = 'viewport'; meta.content = '${content}'; document.head.appendChild(meta); true;`;
};

/** The editors' size guide over the product's page. */
export function SizeGuideWebModal({ sizeGuideData, onClose }: Props) {
  const { t } = useTranslation();
  const title = t('discovery:checkProductSize');
  return (
    <PopUp visible animationType="slide" onClose={onClose} aria-label={title}>
      <Backdrop onPress={onClose} style={styles.dimmed} />
      <View style={styles.sheet} testID="sizeGuideSheet">
        <View style={styles.header}>
          <Touchable onPress={onClose} hitSlop={14} aria-label={t('discovery:close')} testID="btnCloseGuide">
            <Picture source={Images.navigationClose} resizeMode="contain" style={styles.cross} />
          </Touchable>
        </View>
        <WebFrame
          source={{ html: sizeGuideData }}
          title={title}
          script={viewportScript()}
          style={styles.page}
        />
        <BottomInset />
      </View>
    </PopUp>
  );
}

const styles = createStyles(({ colors, viewport }) => ({
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: colors.overlayGray },
  sheet: {
    marginTop: 'auto',
    height: viewport.height - 60,
    backgroundColor: colors.white,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
  },
  header: { height: 52, justifyContent: 'center', paddingHorizontal: 20 },
  cross: { width: 16, height: 16 },
  page: { flex: 1, marginHorizontal: 20, marginTop: 12, marginBottom: 32 },
}));
