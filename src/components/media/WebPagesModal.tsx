import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Pill } from '../button/Pill';
import { ModalView } from '../modal/ModalView';
import { LoadingSpinner } from '../state/LoadingSpinner';
import { FontIcon } from '../text/FontIcon';
import { WebPage } from './WebPage';

interface InfoPage {
  title: string;
  url: string;
}

interface Props {
  /** Pages to show. Several get a tab each. */
  pages: readonly InfoPage[];
  onClose: () => void;
}

/** Foreign pages over the screen, such as the providers' explanations of instalments. */
export function WebPagesModal({ pages, onClose }: Props) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const [pageIndex, setPageIndex] = useState(0);
  const [isLoading, setLoading] = useState(true);
  const openablePages = pages.filter(({ url }) => url !== '');
  const page = openablePages[pageIndex] ?? openablePages[0];
  if (!page) return null;
  return (
    <ModalView visible onClose={onClose} aria-label={page.title}>
      <View style={[styles.box, { width: width * 0.9, height: height * 0.9 }]} testID="modTabbyInfoModal">
        <View style={styles.head}>
          <View style={styles.tabs} role="tablist">
            {openablePages.length > 1 &&
              openablePages.map((tab, at) => (
                <Pill
                  key={tab.title}
                  title={tab.title}
                  isActive={tab === page}
                  onPress={() => setPageIndex(at)}
                />
              ))}
          </View>
          <FontIcon
            name="cancel"
            size={22}
            aria-label={t('common:close')}
            onPress={onClose}
            testID="btnChangeAmount"
          />
        </View>
        <View style={styles.page}>
          <WebPage key={page.url} source={{ url: page.url }} title={page.title} onLoading={setLoading} />
          <LoadingSpinner visible={isLoading} />
        </View>
      </View>
    </ModalView>
  );
}

const styles = createStyles(({ colors }) => ({
  box: { borderRadius: 14, overflow: 'hidden', backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  tabs: { flex: 1, flexDirection: 'row', gap: 8 },
  page: { flex: 1 },
}));
