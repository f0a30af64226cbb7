import { useMemo } from 'react';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { SheetPage } from '@/components/modal/SheetPage';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CMSPageRenderer } from '@/features/home/renderer/CMSPageRenderer';
import type { PageFacts } from '@/features/home/renderer/PageContext';
import { useNoResultsContent } from '@/features/listing/hooks/useNoResultsContent';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToUrl } from '@/navigation/openLink';
import { StackNames } from '@/navigation/StackNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** The shop has no product with that code: where else to look. */
export function UnknownSheet({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const content = useNoResultsContent();
  const slotOrder = useMemo(() => ConfigHelper.getNoSearchResultSlots(), []);
  const facts = useMemo<PageFacts>(
    () => ({
      openLink(url) {
        onClose();
        navigateToUrl(url, navigation);
      },
      stackName: StackNames.search,
      categoryName: ConfigHelper.getCategoryName(),
    }),
    [navigation, onClose],
  );
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onClose}
      testID="barcodeUnknown"
      content={
        <SheetPage title={t('common:productNotFound')} onClose={onClose}>
          <Picture source={Images.productNotFound} resizeMode="contain" style={styles.picture} />
          <Text style={styles.middle}>{t('common:productNotFoundSubtext')}</Text>
          <Text type="small" style={[styles.middle, styles.quiet]}>
            {t('common:unableToFindProduct')}
          </Text>
          {content && <CMSPageRenderer componentData={content} slotOrder={slotOrder} facts={facts} />}
        </SheetPage>
      }
    />
  );
}

const styles = createStyles(({ colors }) => ({
  picture: { alignSelf: 'center', width: 120, height: 120 },
  middle: { textAlign: 'center' },
  quiet: { color: colors.gray },
}));
