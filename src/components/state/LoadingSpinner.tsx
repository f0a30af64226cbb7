import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Cover } from '@/platform/Cover';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { Text } from '../text/Text';
import { ReadAsOne } from '../wrappers/ReadAsOne';

interface Props {
  visible?: boolean;
  text?: string;
}

/** Covers its parent, so that nothing below can be pressed while something is loading. */
export function LoadingSpinner({ visible = false, text }: Props) {
  const isTokenDesign = useTokenDesign();
  if (!visible) return null;
  const wait = I18nService.t('common:pleaseWait');
  const showsWait = PlatformUtils.isAndroid();
  return (
    <Cover style={styles.cover} testID="loadingSpinner">
      <ReadAsOne
        role="progressbar"
        aria-busy
        aria-label={text || wait}
        style={[styles.box, isTokenDesign && styles.token]}
      >
        <ActivityIndicator aria-hidden color={theme.colors.black} />
        {(text || showsWait) && (
          <View style={styles.words}>
            {text && !(showsWait && text === wait) && <Text>{text}</Text>}
            {showsWait && <Text type="small" style={styles.wait}>{`${wait}..`}</Text>}
          </View>
        )}
      </ReadAsOne>
    </Cover>
  );
}

const styles = createStyles(({ colors }) => ({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', zIndex: 10 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    padding: 20,
    gap: 8,
    borderRadius: PlatformUtils.isIOS() ? 10 : 0,
    backgroundColor: colors.snow,
  },
  token: { backgroundColor: designTokenUtils.getBackgroundColor('sunken') },
  words: { flexShrink: 1, gap: 4, marginHorizontal: 12 },
  wait: { color: colors.black },
}));
