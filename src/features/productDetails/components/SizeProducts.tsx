import { View } from 'react-native';
import type { Option } from '@/components/form/Option';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { ChoiceHeading } from '@/components/product/ChoiceHeading';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** The page's own product first. */
  sizes: readonly Option[];
  onChoose: (code: string) => void;
}

/** Sizes of one article, each of which is a separate product. */
export function SizeProducts({ sizes, onChoose }: Props) {
  const { t } = useTranslation();
  const [currentSize] = sizes;
  return (
    <View style={styles.block} testID="groupedSizes">
      <ChoiceHeading title={t('discovery:selectASize')} />
      <PickerDropdown
        data={[...sizes]}
        value={currentSize.value}
        placeholder={currentSize.label}
        onDonePress={(code) => code !== currentSize.value && onChoose(String(code))}
      />
    </View>
  );
}

const styles = createStyles(() => ({ block: { gap: 10 } }));
