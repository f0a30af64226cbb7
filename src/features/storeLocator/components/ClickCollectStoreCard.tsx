import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { readyText } from '../deliveryPromise';
import { PickUpDateTimeView } from './PickUpDateTimeView';
import { PickUpDirectionView } from './PickUpDirectionView';
import { StoreSign } from './StoreSign';

interface ClickCollectStoreCardProps {
  /** Code for reporting the choice. */
  storeCode: string;
  storeName: string;
  address: string;
  workingHours?: string;
  workingHoursTitle?: string;
  /** The store's number in the list. */
  displayNumber?: number;
  distance?: string;
  isSelected?: boolean;
  isWarehouse?: boolean;
  /** True when the store has everything in the basket. */
  isRecommended?: boolean;
  /** True in the results of a search, where the whole row is a button. */
  isRenderOnCncSearchScreen?: boolean;

  /** Off where one only looks for a store: then it says nothing of orders. */
  isForCollection?: boolean;

  /** Large items are handed over at a desk, by appointment. */
  isForLargeItems?: boolean;
  pickupDirections?: string;

  showButton?: boolean;
  isShowCancelButton?: boolean;

  onStoreSelectPress?: (storeCode: string) => void;
  onCancelPress?: () => void;
  onPress?: () => void;

  storeNumberLines?: number;
  addressNumberLines?: number;
  workingHoursNumberLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A store with address, opening hours and the button to choose it. */
export function ClickCollectStoreCard(props: ClickCollectStoreCardProps) {
  const { t } = useTranslation();
  const { storeCode, isSelected = false, isRenderOnCncSearchScreen: isRow = false } = props;
  const color = legible(
    props.isWarehouse && !isSelected ? theme.colors.darkSaffron : theme.colors.primaryColor,
  );
  const hasButton = isHybris ? props.showButton : !isRow && !isSelected;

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
        <StoreSign number={props.displayNumber} isSelected={isSelected} color={color} />
        <StoreFacts {...props} />
        {props.isShowCancelButton && (
          <Button
            type="link"
            icon="clear"
            iconSize={16}
            iconColor={theme.colors.gray}
            aria-label={t('checkOut:changeStore')}
            onPress={props.onCancelPress}
            testIdButton="btnCancelButton"
            testIdIcon="txtCancelButton"
          />
        )}
      </View>
      {props.isForLargeItems && props.pickupDirections && (
        <View style={styles.pickUp}>
          <PickUpDirectionView pickUpDeskLocation={props.pickupDirections} />
          <PickUpDateTimeView CNCSelectedSlot={t('checkOut:choosePickUpdateAndTime')} />
        </View>
      )}
      {hasButton && (
        <Button
          title={t('checkOut:selectYourCollectionStore')}
          onPress={() => props.onStoreSelectPress?.(storeCode)}
          containerStyle={styles.button}
          testIdButton="btnSelectStoreButton"
          testIdTitle="txtSelectStoreButton"
        />
      )}
    </>
  );
  const look = [styles.card, props.containerStyle];
  return props.onPress ? (
    <Touchable onPress={props.onPress} style={look} testID={`store-${storeCode}`}>
      {card}
    </Touchable>
  ) : (
    <View style={look} testID={`store-${storeCode}`}>
      {card}
    </View>
  );
}

function StoreFacts({
  storeName,
  address,
  workingHours,
  workingHoursTitle,
  distance,
  isSelected = false,
  isRecommended,
  isRenderOnCncSearchScreen: isRow = false,
  isForCollection = true,
  storeNumberLines = 2,
  addressNumberLines = 2,
  workingHoursNumberLines = isHybris ? 2 : 1,
}: ClickCollectStoreCardProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.facts}>
      <View style={styles.heading}>
        <Text textType="bold" numberOfLines={storeNumberLines} style={styles.name} testID="lblStoreName">
          {storeName}
        </Text>
        {Boolean(distance) && (
          <Text type="small" style={styles.quiet} testID="lblDistance">
            {distance}
          </Text>
        )}
      </View>
      {isRow && isRecommended && (
        <Text type="small" textType="bold" style={styles.recommended} testID="icoTickIcon">
          {t('checkOut:recommended')}
        </Text>
      )}
      <Text type="small" numberOfLines={addressNumberLines} style={styles.quiet} testID="txtMessage">
        {address}
      </Text>
      {Boolean(workingHours) && (
        <Text type="small" numberOfLines={workingHoursNumberLines} style={styles.quiet}>
          {Boolean(workingHoursTitle) && !isRow && (
            <Text textType="bold" testID="lblTitle">{`${workingHoursTitle} `}</Text>
          )}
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
  quiet: { color: colors.gray },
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
