import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { createStyles } from '@/theme/createStyles';
import { landmarkWithLabel } from '../form/landmark';
import { addressLines, areaNameOf, phoneText } from './addressText';
import { addressTypeName } from './addressTypes';

interface Props {
  address: Address;
  /** Marks one of several; without it the tile offers no choice. */
  isSelected?: boolean;
  onPress?: () => void;
  /** Shows name and number of the person who receives the parcel. */
  hasContact?: boolean;
  actions?: ReactNode;
}

export function SavedAddressTile({ address, isSelected, onPress, hasContact = true, actions }: Props) {
  const { t } = useTranslation();
  const lines = [address.shortNationalAddress, ...addressLines(address), landmarkWithLabel(address)].filter(
    Boolean,
  );
  const type = addressTypeName(address.addressType);
  const isChoice = isSelected !== undefined;
  return (
    <View style={[styles.tile, isSelected && styles.selected]}>
      <Touchable
        role={isChoice ? 'radio' : undefined}
        aria-checked={isSelected}
        aria-label={onPress && [address.firstName, ...lines].join(', ')}
        onPress={onPress}
        style={styles.row}
        testID={`address_${address.id}`}
      >
        {isChoice && <RadioButton selected={isSelected} />}
        <View style={styles.words}>
          <View style={styles.heading}>
            <Text textType="bold" numberOfLines={1} style={styles.shrinking}>
              {(hasContact && address.firstName) || type || areaNameOf(address)}
            </Text>
            {hasContact && type !== '' && <Text style={styles.tag}>{type}</Text>}
            {address.isDefaultAddress && (
              <Text style={[styles.tag, styles.ofDefault]}>{t('myAccount:defaultAddress')}</Text>
            )}
          </View>
          {lines.map((line) => (
            <Text key={line} isQuiet>
              {line}
            </Text>
          ))}
          {hasContact && address.phoneNumber !== '' && <Text isQuiet>{phoneText(address)}</Text>}
        </View>
      </Touchable>
      {actions && <View style={[styles.actions, isChoice && styles.besideRadio]}>{actions}</View>}
    </View>
  );
}

const styles = createStyles(({ colors, form }) => ({
  tile: { ...form.choice, padding: 16 },
  selected: form.chosen,
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8, marginBottom: 4 },
  shrinking: { flexShrink: 1 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    backgroundColor: colors.snow,
    color: colors.jaguar,
  },
  ofDefault: { color: colors.emerald },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginTop: 12 },
  besideRadio: { marginStart: 32 },
}));
