import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { testProps } from '@/components/AutomationUtils';
import { Button } from '@/components/button/Button';
import { Backdrop } from '@/components/modal/Backdrop';
import { PopUp } from '@/components/modal/PopUp';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { LowerEdge } from '@/components/toolbar/LowerEdge';
import { I18nService } from '@/i18n/I18nService';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Touchable } from '../../button/Touchable';
import type { Option } from '../Option';

export interface SizeStock {
  size: string;
  code: string;
  isInstock: 0 | 1;
}

interface Props {
  isVisible: boolean;
  data: Option[];
  value?: Option['value'];
  heading?: string;
  /** Colours are chosen by their pictures. */
  imageOf?: (option: Option) => string;
  /** Sizes that are sold out can be seen, not chosen. */
  sizesWithStockDetails?: SizeStock[];
  /** Says nothing when "confirm" is pressed without a choice. */
  isSilent?: boolean;
  isBlackVariant?: boolean;
  onValueChange?: (value: Option['value']) => void;
  onConfirm: (value: Option['value']) => void;
  onClose: () => void;
}

/** A list in a bottom sheet. The choice counts once it is confirmed. */
export function PickerBottomSheet({ isVisible, onClose, ...list }: Props) {
  return (
    <PopUp visible={isVisible} animationType="slide" onClose={onClose}>
      <Backdrop onPress={onClose} style={styles.dimmed} />
      <View style={styles.handle} />
      <OptionList {...list} />
    </PopUp>
  );
}

function OptionList({
  data,
  value,
  heading,
  imageOf,
  sizesWithStockDetails = [],
  isSilent = false,
  isBlackVariant = false,
  onValueChange,
  onConfirm,
}: Omit<Props, 'isVisible' | 'onClose'>) {
  const [chosen, setChosen] = useState(value);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => setChosen(value), [value]);

  const soldOut = new Set(sizesWithStockDetails.flatMap(({ code, isInstock }) => (isInstock ? [] : [code])));
  const choose = (next: Option['value']) => {
    setChosen(next);
    setMissing(false);
    onValueChange?.(next);
  };
  const confirm = () => {
    if (data.some((option) => option.value === chosen)) onConfirm(chosen as Option['value']);
    else setMissing(true);
  };

  return (
    <View style={styles.sheet}>
      {heading && (
        <Text role="heading" type="medium" textType="bold" style={styles.heading}>
          {heading}
        </Text>
      )}
      <ChoiceGroup role="radiogroup" aria-label={heading} style={styles.options}>
        <FlatList
          data={data}
          keyExtractor={(option) => String(option.value)}
          extraData={chosen}
          contentContainerStyle={styles.rows}
          renderItem={({ item }) => {
            const isSoldOut = soldOut.has(String(item.value));
            return (
              <Touchable
                role="radio"
                aria-checked={item.value === chosen}
                disabled={isSoldOut}
                onPress={() => choose(item.value)}
                style={[styles.row, item.value === chosen && styles.chosen]}
                {...testProps(`lbl+${item.value}`)}
              >
                {imageOf && <Picture source={imageOf(item)} style={styles.picture} />}
                <Text style={[styles.label, isSoldOut && styles.soldOut]}>{item.label}</Text>
                {item.value === chosen && <FontIcon name="tick" size={14} color={theme.colors.aquaTwo} />}
              </Touchable>
            );
          }}
        />
      </ChoiceGroup>
      {isMissing && !isSilent && (
        <Text role="alert" style={styles.error}>
          {I18nService.t('common:chooseAnOption')}
        </Text>
      )}
      <Button
        title={I18nService.t('common:confirm')}
        onPress={confirm}
        containerStyle={isBlackVariant && { backgroundColor: theme.colors.black }}
      />
      <LowerEdge />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  dimmed: { backgroundColor: colors.overlayGray },
  handle: {
    width: 48,
    height: 6,
    marginTop: 'auto',
    marginBottom: 17,
    alignSelf: 'center',
    borderRadius: 346.5,
    backgroundColor: colors.white,
    opacity: 0.68,
  },
  sheet: {
    width: '100%',
    maxHeight: '75%',
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderTopStartRadius: 12,
    borderTopEndRadius: 12,
    backgroundColor: colors.white,
  },
  heading: { marginBottom: 12 },
  options: { flexShrink: 1 },
  rows: { gap: 8, paddingVertical: 8 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.lightGray,
  },
  chosen: { borderColor: colors.aquaTwo },
  picture: { width: 28, height: 28, margin: 2, borderRadius: 14 },
  label: { flex: 1 },
  soldOut: { color: colors.silverDark, textDecorationLine: 'line-through' },
  error: { marginTop: 8, marginBottom: 8, color: colors.tomato },
}));
