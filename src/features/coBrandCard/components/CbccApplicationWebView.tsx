import { useState } from 'react';
import { View } from 'react-native';
import { WebPage } from '@/components/media/WebPage';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { useTranslation } from '@/i18n/useTranslation';
import type { Move } from '@/platform/WebFrameProps';
import { createStyles } from '@/theme/createStyles';

interface Props {
  url: string;
  onUrlChange: (url: string) => Move;
}

/** The bank's own application, which may take photos. */
export function CbccApplicationWebView({ url, onUrlChange }: Props) {
  const { t } = useTranslation();
  const [hasLoaded, setLoaded] = useState(false);
  return (
    <View style={styles.page}>
      <WebPage
        source={{ url }}
        title={t('myAccount:cbccHeaderText')}
        onMove={onUrlChange}
        onLoading={(isLoading) => !isLoading && setLoaded(true)}
        usesCamera
        isPrivate
        testID="cardApplication"
      />
      {!hasLoaded && <LoadingSpinner visible />}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ page: { flex: 1, backgroundColor: colors.white } }));
