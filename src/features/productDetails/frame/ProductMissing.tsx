import { View } from 'react-native';
import { isOffline } from '@/api/isOffline';
import { useOnReconnect } from '@/api/useOnReconnect';
import { Button } from '@/components/button/Button';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  onBackPress: () => void;
  onRetryPress: () => void;
  onExplore: () => void;
}

/** Replaces a product that can't be shown. */
export function ProductMissing({ onBackPress, onRetryPress, onExplore }: Props) {
  const { t } = useTranslation();
  useOnReconnect(onRetryPress);
  // Without a connection the product may exist, and other pages would not load either.
  const isCutOff = isOffline();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar displayBackArrow onBackPress={onBackPress} hideDivider />
      <ScrollView contentContainerStyle={styles.middle}>
        <Picture source={Images.emptyState} resizeMode="contain" style={styles.picture} />
        <ErrorText type="large" textType="bold" style={styles.title} testID="txtProductMissingTitle">
          {t(isCutOff ? 'common:offlineRetry' : 'discovery:productMissingTitle')}
        </ErrorText>
        {!isCutOff && (
          <Text style={styles.words} testID="productMissingDescriptions">
            {t('discovery:productMissingDescriptions')}
          </Text>
        )}
        <Button
          title={t('common:retry')}
          onPress={onRetryPress}
          containerStyle={styles.button}
          testIdButton="btnRetry"
        />
        {!isCutOff && (
          <Button
            type="ghost"
            title={t('discovery:exploreDepartments')}
            onPress={onExplore}
            containerStyle={styles.button}
            testIdButton="btnExplore"
          />
        )}
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: layout.screenPadding,
    paddingBottom: 56,
  },
  picture: { width: 144, height: 144 },
  title: { textAlign: 'center' },
  words: { textAlign: 'center', color: colors.gray, marginBottom: 8 },
  button: { alignSelf: 'stretch' },
}));
