import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { MapView } from '@/platform/MapView';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import type { PinState } from './usePin';

interface Props {
  state: PinState;
  /** Text for the pin; nothing until it has been placed. */
  tooltip?: string;
}

/** The map moves, the pin stays in its middle. */
export function PinMap({ state, tooltip }: Props) {
  const { t, i18n } = useTranslation();
  const { region, isPlaced, isSearching, onRest } = state;
  const locate = async () => {
    if (!(await state.locate())) AlertHelper.error({ message: t('myAccount:positionNotFound') });
  };
  return (
    <View style={styles.frame}>
      <MapView
        region={region}
        onRest={onRest}
        isPinned
        language={i18n.language}
        title={t('common:map')}
        style={styles.map}
        testID="pinMap"
      />
      <View style={styles.middle}>
        {tooltip && (
          <View style={styles.tooltip} testID="pinTooltip">
            <Text type="small" style={styles.tooltipText}>
              {tooltip}
            </Text>
          </View>
        )}
        <Picture
          source={isPlaced ? Images.enabledPinLocation : Images.locationDisabledPinIcon}
          resizeMode="contain"
          style={isPlaced ? styles.pin : styles.faintPin}
          testID={isPlaced ? 'imgPin' : 'imgPinDisabled'}
        />
      </View>
      <Touchable
        onPress={locate}
        disabled={isSearching}
        aria-busy={isSearching}
        style={styles.locate}
        testID="btnLocateMe"
      >
        <FontIcon name="marker" size={18} color={theme.colors.jaguar} />
        <Text type="small" textType="bold" style={styles.locateText}>
          {t(isSearching ? 'common:pleaseWait' : 'myAccount:user_current_location')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  frame: { flex: 1 },
  map: { flex: 1 },
  // The tip of the pin points to the middle of the map, which is at this view's lower edge.
  middle: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: '50%',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  tooltip: {
    marginBottom: 6,
    marginHorizontal: 32,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: colors.jaguar,
  },
  tooltipText: { color: '#FFFFFF', textAlign: 'center' },
  // The picture leaves some room below the tip.
  pin: { width: 56, height: 56, marginBottom: -4 },
  faintPin: { width: 34, height: 34, marginBottom: -2 },
  locate: {
    position: 'absolute',
    bottom: 16,
    end: 16,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    minHeight: 44,
    borderRadius: 22,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(20, 22, 27, 0.22)',
  },
  locateText: { flexShrink: 1 },
}));
