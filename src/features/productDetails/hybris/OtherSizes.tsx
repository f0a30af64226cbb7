import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { LinkText } from '@/components/text/LinkText';
import type { ProductDetail } from '@/models/ProductDetail';
import { createStyles } from '@/theme/createStyles';
import { ChoiceHeading } from '../components/ChoiceHeading';
import { isGrouped, isPlusSize } from './sizes';

interface Props {
  product: ProductDetail;
  /** Each size of the article is a product of its own, and one was chosen. */
  onGroupedSizePress: (code: string, name: string) => void;
  onRegularSizesPress: () => void;
}

/** The sizes of this article that other products have. */
export function OtherSizes({ product, onGroupedSizePress, onRegularSizesPress }: Props) {
  const { t } = useTranslation();
  if (isPlusSize(product)) {
    return (
      <LinkText style={styles.link} onPress={onRegularSizesPress} testID="txtRegularSizes">
        {t('discovery:regularSizes')}
      </LinkText>
    );
  }
  if (!isGrouped(product)) return null;
  const others = product.extendedProductReference.map(({ target }) => target);
  return (
    <View style={styles.block} testID="groupedSizes">
      <ChoiceHeading title={t('discovery:selectASize')} />
      <PickerDropdown
        data={[product, ...others].map(({ code, name }) => ({ value: code, label: name }))}
        value={product.code}
        placeholder={product.name}
        onDonePress={(code) => {
          const other = others.find((target) => target.code === code);
          if (other) onGroupedSizePress(other.code, other.name);
        }}
      />
    </View>
  );
}

const styles = createStyles(() => ({ block: { gap: 10 }, link: { textDecorationLine: 'underline' } }));
