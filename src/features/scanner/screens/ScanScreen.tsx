import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { BarcodeCamera } from '@/platform/BarcodeCamera';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { HelpSheet } from '../components/HelpSheet';
import { TypeSheet } from '../components/TypeSheet';
import { UnknownSheet } from '../components/UnknownSheet';
import { Viewfinder } from '../components/Viewfinder';
import { useCameraAccess } from '../hooks/useCameraAccess';
import { useLookUp } from '../hooks/useLookUp';

type Sheet = 'help' | 'type' | undefined;

/** Reads the barcode on a label in the store, and opens its product. */
export function ScanScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { access, refuse } = useCameraAccess();
  const { isLoading, isUnknown, find, dismissUnknown } = useLookUp(navigation);
  const [sheet, setSheet] = useState<Sheet>();
  const [isTorchOn, setTorchOn] = useState(false);
  const hasTorch = !isHybris && ConfigHelper.isBarCodeFlashlightEnabled();
  const close = useCallback(() => setSheet(undefined), []);
  const isAllowed = access === 'allowed';
  // Switches the camera off while another screen covers it.
  const isSeen = useIsFocused();
  return (
    <ToolbarPage title={t('common:scanBarcode')}>
      <View style={styles.view}>
        {isAllowed && (
          <>
            {isSeen && (
              <BarcodeCamera
                isTorchOn={hasTorch && isTorchOn}
                isPaused={sheet !== undefined || isUnknown || isLoading}
                onRead={(code) => find(code, false)}
                onFailure={refuse}
                title={t('common:cameraPicture')}
                style={styles.camera}
                testID="barcodeCamera"
              />
            )}
            <Viewfinder />
            {hasTorch && (
              <Touchable
                role="switch"
                aria-checked={isTorchOn}
                aria-label={t('common:torch')}
                onPress={() => setTorchOn(!isTorchOn)}
                style={styles.torch}
                testID="btnTorch"
              >
                <Picture
                  source={isTorchOn ? Images.flashLightOn : Images.flashLightOff}
                  style={styles.sign}
                />
              </Touchable>
            )}
          </>
        )}
        {access === 'refused' && (
          <ErrorText textType="bold" style={styles.refusal} testID="txtCameraError">
            {t('common:unabletoAccessCamera')}
          </ErrorText>
        )}
      </View>
      {isAllowed && (
        <ScrollView style={styles.foot} contentContainerStyle={styles.rows}>
          <View style={styles.row}>
            <Text style={styles.advice}>{t('common:cameraSuggestion')}</Text>
            <Button
              type="link"
              title={t('common:enterBarCode')}
              onPress={() => setSheet('type')}
              testIdButton="btnEnterBarcode"
            />
          </View>
          <View style={styles.row}>
            <Picture source={Images.helpIcon} style={styles.sign} />
            <Text type="small" isQuiet style={styles.advice}>
              {t(isHybris ? 'common:needHelpDetails' : 'common:helpDetails')}
            </Text>
            <Button
              type="link"
              size="small"
              title={t('common:help')}
              onPress={() => setSheet('help')}
              testIdButton="btnScannerHelp"
            />
          </View>
        </ScrollView>
      )}
      <HelpSheet isVisible={sheet === 'help'} onClose={close} />
      <TypeSheet
        isVisible={sheet === 'type'}
        onClose={close}
        onFindPress={(code) => {
          if (code.trim() === '') return;
          close();
          find(code, true);
        }}
      />
      <UnknownSheet isVisible={isUnknown} onClose={dismissUnknown} />
      <LoadingSpinner visible={isLoading} />
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  view: { flex: 1, minHeight: '40%', justifyContent: 'center', backgroundColor: '#101418' },
  camera: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  refusal: { color: '#FFFFFF', textAlign: 'center', padding: 32 },
  torch: {
    position: 'absolute',
    top: 12,
    end: 12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#10141899',
  },
  sign: { width: 24, height: 24 },
  foot: { flexGrow: 0, backgroundColor: colors.white },
  rows: { gap: 4, padding: layout.screenPadding },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 44,
  },
  // Beside large letters, the button moves below.
  advice: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
}));
