import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Checkbox } from '@/components/form/Checkbox';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CollectionPoint } from '@/features/storeLocator/collectionPoints';
import { PickUpDirections } from '@/features/storeLocator/components/PickUpRows';
import { SearchLead } from '@/features/storeLocator/components/SearchLead';
import { searchHint } from '@/features/storeLocator/searchHint';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  /** None until one is chosen. */
  place?: CollectionPoint;
  /** Directions to the counter for large items. */
  directions?: string;
  /** True for the group's own stores, false for a partner's. */
  isStore: boolean;
  /** Time from which the order can be collected. */
  readyText?: string;
  /** True when the partner takes cash. */
  takesCash?: boolean;
  onChoosePress: () => void;
  /** True while places to choose from are still loading. */
  isLoading?: boolean;
  onSearchPress: () => void;
  /** Left out where the place cannot become the default one. */
  isDefault?: boolean;
  onDefaultPress?: () => void;
}

export function CollectPlace(props: Props) {
  const { t } = useTranslation();
  const { place, isStore, readyText, takesCash, onChoosePress, isDefault, onDefaultPress } = props;
  if (!place) {
    const count = ConfigHelper.fodelStationsCount();
    return (
      <Card title={t(isStore ? 'checkOut:selectStoreTitle' : 'checkOut:selectPickupPoint')}>
        <Text isQuiet>{t(isStore ? 'checkOut:chooseCollectionPoint' : 'checkOut:choosePickUpPoint')}</Text>
        {!isStore && (
          <Text type="small" textType="bold">
            {t('fodel:convenientPickUpPoints').replace('400', count || '400')}
          </Text>
        )}
        {takesCash && (
          <Text type="small" style={styles.cash} testID="txtCashAtPoint">
            {t('fodel:cashOnDeliveryAvailableNow')}
          </Text>
        )}
        <SearchLead
          isShippingScreen
          hint={t(isStore ? searchHint() : 'fodel:searchStorePlaceHolderDefault')}
          onPress={props.onSearchPress}
        />
        <Text type="small" isQuiet style={styles.or}>
          {t('common:or')}
        </Text>
        <Button
          type="ghost"
          title={t(isStore ? 'checkOut:selectStoreTitle' : 'checkOut:selectPickupPoint')}
          onPress={onChoosePress}
          isBusy={props.isLoading}
          testIdButton="btnChoosePlace"
        />
      </Card>
    );
  }
  return (
    <Card
      title={t('checkOut:collectFrom')}
      action={
        <Button
          type="link"
          title={t('checkOut:change')}
          onPress={onChoosePress}
          isBusy={props.isLoading}
          testIdButton="btnChoosePlace"
        />
      }
      testID="chosenPlace"
    >
      <View style={styles.place}>
        <FontIcon name="marker-selected" size={22} color={theme.colors.gray} />
        <View style={styles.words}>
          <Text textType="bold" testID="lblPlaceName">
            {place.displayName}
          </Text>
          <Text type="small" isQuiet>
            {place.address.formattedAddress}
          </Text>
          {place.workingHours !== '' && (
            <Text type="small" isQuiet>
              {place.workingHours}
            </Text>
          )}
          {readyText && (
            <Text type="small" textType="bold" testID="txtReady">
              {readyText}
            </Text>
          )}
        </View>
      </View>
      {props.directions && <PickUpDirections text={props.directions} />}
      {onDefaultPress && (
        <Checkbox
          selected={isDefault}
          label={t('checkOut:useAsDefaultStore')}
          onPress={onDefaultPress}
          testID="chkDefaultStore"
        />
      )}
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  cash: { color: colors.emerald },
  or: { textAlign: 'center' },
  place: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 3 },
}));
