import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  title: string;
  subTitle: string;
  /** Shown after a failure. */
  onRetry?: () => void;
}

/** Explains why no store or region is shown. */
export function StoreNotFoundView({ title, subTitle, onRetry }: Props) {
  const { t } = useTranslation();
  const isTokenDesign = useTokenDesign();
  const picture = isTokenDesign ? Images.inStoreEmpty_zq : Images.inStoreEmpty_legacy;
  return (
    <ScrollView style={styles.frame} contentContainerStyle={styles.view} testID="storeNotFound">
      <Picture
        source={isHybris ? Images.productNotFound : picture}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text type="large" textType="bold" style={styles.text} testID="storeNotFoundTitle">
        {title}
      </Text>
      <Text isQuiet style={styles.text} testID="storeNotFoundSubtitle">
        {subTitle}
      </Text>
      {onRetry && <Button type="link" title={t('common:retry')} onPress={onRetry} testIdButton="btnRetry" />}
    </ScrollView>
  );
}

const styles = createStyles(() => ({
  frame: { flexGrow: 0 },
  view: { alignItems: 'center', gap: 6, paddingHorizontal: 32, paddingVertical: 40 },
  picture: { width: 144, height: 144, marginBottom: 6 },
  text: { textAlign: 'center' },
}));
