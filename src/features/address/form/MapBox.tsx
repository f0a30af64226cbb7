import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useFormField } from '@/components/form/useFormField';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { roomFor } from '@/components/text/textDesign';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { MapView } from '@/platform/MapView';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import type { AddressFormState } from './useAddressForm';

/** Degrees around the door, enough for some streets. */
const REACH = 0.004;

/** The delivery address on a map, with a button to put the pin at the door. */
export function MapBox({ state }: { state: AddressFormState }) {
  const { t, i18n } = useTranslation();
  const navigation = useAppNavigation();
  const { form, pin, place, applyPin } = state;
  const { error, place: bind } = useFormField({ formProps: form, name: 'latitude' });
  const region = useMemo(
    () =>
      pin && {
        latitude: pin.latitude,
        longitude: pin.longitude,
        latitudeDelta: REACH,
        longitudeDelta: REACH,
      },
    [pin],
  );

  const openMap = () =>
    navigation.navigate('locationSelection', {
      pin,
      isForFirstAddress: state.isInStep,
      onPinConfirmed: applyPin,
    });
  const openFirst = useEffectEvent(openMap);
  const wasOpened = useRef(false);
  const { opensMap } = state;
  useEffect(() => {
    if (!opensMap || wasOpened.current) return;
    wasOpened.current = true;
    openFirst();
  }, [opensMap]);

  const note = error || (state.isPinElsewhere && place.code ? t('checkOut:locationMisMatchInfoText') : '');
  return (
    <View ref={bind} style={styles.block}>
      <View style={[styles.box, error !== '' && styles.wrong]}>
        <View style={styles.map} aria-hidden>
          {region ? (
            <MapView
              region={region}
              isFixed
              isPinned
              language={i18n.language}
              title={pin?.formattedAddress ?? ''}
              style={styles.whole}
            />
          ) : (
            <Picture source={Images.maps_bg} style={styles.whole} />
          )}
          <View style={styles.middle} pointerEvents="none">
            <Picture
              source={Images.enabledPinLocation}
              resizeMode="contain"
              style={[styles.pin, !pin && styles.unset]}
            />
          </View>
        </View>
        <View style={styles.words}>
          <View style={styles.texts}>
            <Text textType="bold" numberOfLines={2}>
              {place.name || t('myAccount:deliveryLocation')}
            </Text>
            {pin && (
              <Text type="small" numberOfLines={2} isQuiet testID="txtPinnedAddress">
                {pin.formattedAddress}
              </Text>
            )}
          </View>
          <Button
            type="link"
            size="small"
            textType="bold"
            title={t(pin ? 'checkOut:change' : 'checkOut:pinLocationOnMap')}
            onPress={openMap}
            testIdTitle="txtChangeMapLocationButton"
            testIdButton="btnChangeMapLocationButton"
          />
        </View>
      </View>
      <ErrorText type="small" style={styles.note} testID="errLatitude">
        {note}
      </ErrorText>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { marginBottom: 16, gap: 6 },
  box: { borderWidth: 1, borderRadius: 12, borderColor: colors.silver, overflow: 'hidden' },
  wrong: { borderColor: colors.errorRed },
  map: { height: 120 },
  whole: { width: '100%', height: '100%' },
  middle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The pin's point marks the place, not its middle.
  pin: { width: 36, height: 36, marginBottom: 36 },
  unset: { opacity: 0.4 },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 4,
    padding: 12,
  },
  // With enlarged text, the button moves to its own line.
  texts: { flex: 1, minWidth: roomFor(100), gap: 2 },
  note: { color: colors.errorRed },
}));
