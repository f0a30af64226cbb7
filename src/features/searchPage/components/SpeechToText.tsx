import { useEffect, useRef, useState } from 'react';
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

/** iOS doesn't report the end of speech. */
const SILENCE = 2500;

interface Props {
  isModalVisible: boolean;
  onClose: () => void;
  updateSearchString: (text: string) => void;
}

function Listening({ onClose, updateSearchString }: Omit<Props, 'isModalVisible'>) {
  const { t } = useTranslation();
  const [heardText, setHeardText] = useState('');
  const [hasFailed, setFailed] = useState(false);
  const latest = useLatest({ onClose, updateSearchString });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const close = () => latest.current.onClose();
    const waitForSilence = () => {
      clearTimeout(timer.current);
      if (PlatformUtils.isIOS()) timer.current = setTimeout(close, SILENCE);
    };
    waitForSilence();
    const stopListening = listen(ConfigHelper.getLanguage() === 'en' ? 'en-US' : 'ar-SA', {
      onPartial: setHeardText,
      onResult(text) {
        if (!text) return;
        waitForSilence();
        setHeardText(text);
        latest.current.updateSearchString(text);
      },
      onEnd: close,
      onFail: () => setFailed(true),
    });
    return () => {
      clearTimeout(timer.current);
      stopListening();
    };
  }, [latest]);

  return (
    <View style={styles.content}>
      <View style={[styles.round, hasFailed && styles.quiet]}>
        <FontIcon name="mic" size={28} color={theme.colors.white} />
      </View>
      <Text role="status" textType="medium" type="medium" style={styles.text} testID="txtHeard">
        {hasFailed ? t('discovery:notHeard') : heardText || t('discovery:listening')}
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
