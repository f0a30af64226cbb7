import { StyleSheet } from 'react-native';
import { Popover } from '@/components/modal/Popover';
import { useShownOnce } from '@/components/modal/useShownOnce';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { Touchable } from '../../button/Touchable';

const WAS_EXPLAINED = 'SCANNER_TOOL_TIP_SHOWN';
const SHOWN_FOR = 3000;

interface Props {
  isTyping: boolean;
  /** True when a hint about the scanner fits. */
  hasHint: boolean;
  onPress: () => void;
}

/** Opens the barcode scanner. A hint appears once, unless the shopper is typing. */
export function ScanButton({ isTyping, hasHint, onPress }: Props) {
  const [isHinted, hide] = useShownOnce(WAS_EXPLAINED, hasHint, SHOWN_FOR);
  return (
    <Popover
      isVisible={isHinted && !isTyping}
      mode="tooltip"
      placement="bottom"
      onRequestClose={hide}
      popoverStyle={styles.bubble}
      from={
        <Touchable
          onPress={onPress}
          hitSlop={10}
          aria-label={I18nService.t('common:scanBarcode')}
          style={styles.button}
          testID="btnScan"
        >
          <Picture source={Images.scannerIcon} style={styles.picture} />
        </Touchable>
      }
    >
      <Text type="small" style={{ color: theme.colors.mediumGrey }}>
        {I18nService.t('common:scannerToolTip')}
      </Text>
    </Popover>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: 8 },
  picture: { width: 24, height: 24 },
  // Small enough to leave the content below the bar readable.
  bubble: { width: 206, alignItems: 'center', paddingVertical: 8, paddingHorizontal: 4 },
});
