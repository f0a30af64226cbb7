import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import type { StoreModel } from '@/models/StoreModel';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { readyText } from '../deliveryPromise';
import { PickUpTime } from './PickUpRows';
import { StoreSign } from './StoreSign';

interface ClickCollectStoreCardProps {
  /** Its number shows on the card as on the map. */
  store: StoreModel;
  distance?: string;
  isSelected?: boolean;
  /** True when the store has everything in the basket. */
  isRecommended?: boolean;
  /** In a list, with less of the address. */
  isRow?: boolean;
  /** The only card on the page, so its texts are shown in full. */
  isWhole?: boolean;
  /** False in the store locator, where the card says nothing about orders. */
  isForCollection?: boolean;
  /** Large items are handed over at a desk, by appointment. */
  isForLargeItems?: boolean;
  /** Adds the button to choose the store. */
  onStoreSelectPress?: (storeCode: string) => void;
  /** Adds the button back to the other stores. */
  onCancelPress?: () => void;
  /** Makes the whole card a button. */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A store with address, opening hours and the button to choose it. */
export function ClickCollectStoreCard(props: ClickCollectStoreCardProps) {
  const { t } = useTranslation();
  const { store, isSelected = false, isRow, onStoreSelectPress, onCancelPress } = props;
  const { rmsStoreCode, isWarehouse, pickupDirections } = store;
  const color = legible(isWarehouse && !isSelected ? theme.colors.darkSaffron : theme.colors.primaryColor);

  const card = (
    <>
      {props.isRecommended && !isRow && (
        <View style={styles.recommendation}>
          <FontIcon name="tick" size={14} color={theme.colors.emerald} />
          <Text type="small" style={styles.recommended}>
            {t('checkOut:recommendedStore')}
          </Text>
        </View>
      )}
      <View style={styles.row}>
        <StoreSign number={store.index} isSelected={isSelected} color={color} />
        <StoreFacts {...props} />
        {onCancelPress && (
          <Button
            type="link"
            icon="clear"
            iconSize={16}
            iconColor={theme.colors.gray}
            aria-label={t('checkOut:changeStore')}
            onPress={onCancelPress}
            testIdButton="btnCancelButton"
            testIdIcon="txtCancelButton"
          />
        )}
      </View>
      {props.isForLargeItems && pickupDirections && (
        <View style={styles.pickUp}>
          <PickUpTime text={t('checkOut:choosePickUpdateAndTime')} directions={pickupDirections} />
        </View>
      )}
      {onStoreSelectPress && (isHybris || !isSelected) && (
        <Button
          title={t('checkOut:selectYourCollectionStore')}
          onPress={() => onStoreSelectPress(rmsStoreCode)}
          containerStyle={styles.button}
          testIdButton="btnSelectStoreButton"
          testIdTitle="txtSelectStoreButton"
        />
      )}
    </>
  );
  const cardProps = { style: [styles.card, props.containerStyle], testID: `store-${rmsStoreCode}` };
  return props.onPress ? (
    <Touchable onPress={props.onPress} {...cardProps}>
      {card}
    </Touchable>
  ) : (
    <View {...cardProps}>{card}</View>
  );
}

function StoreFacts({
  store: { displayName, address, workingHours },
  distance,
  isSelected = false,
  isRecommended,
  isRow = false,
  isWhole = false,
  isForCollection = true,
}: ClickCollectStoreCardProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.facts}>
      <View style={styles.heading}>
        <Text textType="bold" numberOfLines={isWhole ? 3 : 2} style={styles.name} testID="lblStoreName">
          {displayName}
        </Text>
        {Boolean(distance) && (
          <Text type="small" isQuiet testID="lblDistance">
            {distance}
          </Text>
        )}
      </View>
      {isRow && isRecommended && (
        <Text type="small" textType="bold" style={styles.recommended} testID="icoTickIcon">
          {t('checkOut:recommended')}
        </Text>
      )}
      <Text type="small" numberOfLines={isRow ? 2 : 4} isQuiet testID="txtMessage">
        {address.formattedAddress}
      </Text>
      {workingHours !== '' && (
        <Text type="small" numberOfLines={isWhole ? 4 : 2} isQuiet>
          {!isRow && <Text textType="bold" testID="lblTitle">{`${t('checkOut:workingHours')} `}</Text>}
          {workingHours}
        </Text>
      )}
      {!isHybris && isForCollection && <Readiness isSelected={isSelected} isRow={isRow} />}
    </View>
  );
}

/** Time until the order is ready there, free of charge. */
function Readiness({ isSelected, isRow }: { isSelected: boolean; isRow: boolean }) {
  const { t } = useTranslation();
  const promises = useSelector(UserSelector.getSLDPDeliveryPromiseData);
  return (
    <View style={styles.readiness}>
      <Text type="small" textType="bold" style={styles.ready}>
        {readyText(isSelected, promises)}
      </Text>
      {!isRow && (
        <Text type="small" textType="bold" style={styles.free}>
          {t('fodel:freeText')}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  card: { backgroundColor: colors.white, padding: 16, gap: 12 },
  row: { flexDirection: 'row', gap: 12, alignItems: 'flex-start' },
  facts: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', gap: 8, alignItems: 'baseline' },
  name: { flex: 1 },
  recommendation: { flexDirection: 'row', gap: 6, alignItems: 'center' },
  recommended: { color: colors.emerald },
  readiness: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center', marginTop: 2 },
  ready: { flexShrink: 1 },
  free: {
    color: colors.emerald,
    backgroundColor: colors.harp,
    borderRadius: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: 'hidden',
  },
  pickUp: { gap: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.lightGray },
  button: { marginTop: 'auto' },
}));
