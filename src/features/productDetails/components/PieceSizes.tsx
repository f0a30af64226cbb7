import { PickerDropdown } from '@/components/form/PickerDropdown';
import { useTranslation } from '@/i18n/useTranslation';
import type { LookItem } from './LookList';

interface Props {
  piece: LookItem;
  isBusy: boolean;
  onPress: (code: string) => void;
}

/** Sizes of a piece, small enough for a row. */
export function PieceSizes({ piece: { code, sizes = [], size, isSoldOut }, isBusy, onPress }: Props) {
  const { t } = useTranslation();
  const availableSizes = sizes.filter((each) => !each.isSoldOut);
  if (isSoldOut || availableSizes.length === 0) return null;
  return (
    <PickerDropdown
      data={availableSizes.map((each) => ({ label: each.label, value: each.code }))}
      value={size}
      placeholder={t('discovery:size')}
      disable={isBusy}
      onDonePress={(value) => onPress(String(value))}
      testID={`pieceSize_${code}`}
    />
  );
}
