import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  conceptName: string;
  venderName: string;
  /** The vendor sends the item itself. */
  isDropShip?: boolean;
}

/** Explains that an item comes from a vendor of the marketplace. */
export function MarketPlaceInfoView({ conceptName, venderName, isDropShip = false }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.texts}>
      <Text type="medium">
        {t(isDropShip ? 'common:itemSoldFullFilledBy' : 'common:itemSoldBy')}
        <Text textType="bold" testID="txtSoldBy">
          {venderName}
        </Text>
      </Text>
      <Text style={styles.description} testID="txtDescription">
        {isDropShip
          ? t('common:marketPlaceDropShipInfoDescription', { conceptName })
          : t('common:marketPlaceInfoDescription', { venderName, conceptName })}
      </Text>
      <Text style={styles.description} testID="txtDescription">
        {t(isDropShip ? 'common:marketPlaceDropShipInfoDescription2' : 'common:marketPlaceInfoDescription2')}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  texts: { gap: 8 },
  description: { color: colors.gray },
}));
