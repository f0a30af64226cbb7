import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useLatest } from '@/components/base/useLatest';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { listen } from '@/platform/Speech';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Milliseconds after which the sheet closes on iOS, which hears no end of speech. */
const SILENCE = 2500;

interface Props {
  isModalVisible: boolean;
  onClose: () => void;
  updateSearchString: (text: string) => void;
}

function Listening({ onClose, updateSearchString }: Omit<Props, 'isModalVisible'>) {
  const { t } = useTranslation();
  /** Missing until the phone listens: it may ask for the permission first. */
  const [heard, setHeard] = useState<{ text: string; hasFailed?: boolean }>();
  const latest = useLatest({ onClose, updateSearchString });

  useEffect(
    () =>
      listen(ConfigHelper.getLanguage() === 'en' ? 'en-US' : 'ar-SA', {
        onStart: () => setHeard({ text: '' }),
        onPartial: (text) => setHeard({ text }),
        onResult(text) {
          if (!text) return;
          setHeard({ text });
          latest.current.updateSearchString(text);
        },
        onEnd() {
          if (!PlatformUtils.isIOS()) latest.current.onClose();
        },
        onFail: () => setHeard({ text: '', hasFailed: true }),
      }),
    [latest],
  );
  useEffect(() => {
    if (!heard || !PlatformUtils.isIOS()) return;
    const timer = setTimeout(() => latest.current.onClose(), SILENCE);
    return () => clearTimeout(timer);
  }, [heard, latest]);

  return (
    <View style={styles.content}>
      <View style={[styles.round, heard?.hasFailed && styles.quiet]}>
        <FontIcon name="mic" size={28} color={theme.colors.white} />
      </View>
      <Text role="status" textType="medium" type="medium" style={styles.text} testID="txtHeard">
        {heard?.hasFailed ? t('discovery:notHeard') : heard?.text || t('discovery:listening')}
      </Text>
      <Button
        type="ghost"
        title={t('common:done')}
        onPress={onClose}
        containerStyle={styles.done}
        testIdButton="btnVoiceDone"
      />
    </View>
  );
}

/** Lets the shopper speak the search. */
export const SpeechToText = ({ isModalVisible, ...listening }: Props) => (
  <BottomSheetModal
    isModalVisible={isModalVisible}
    onCloseModal={listening.onClose}
    testID="voiceSearch"
    content={isModalVisible && <Listening {...listening} />}
  />
);

const styles = createStyles(({ colors }) => ({
  content: { alignItems: 'center', gap: 20, paddingVertical: 24, paddingHorizontal: 24 },
  round: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primaryColor,
  },
  quiet: { backgroundColor: colors.gray },
  text: { textAlign: 'center' },
  done: { alignSelf: 'stretch' },
}));
