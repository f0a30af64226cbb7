import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { lazyPart } from '@/components/base/lazyPart';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { AreaSelectionSelector } from '../state/AreaSelectionSelector';
import { areaChoice } from './areaChoice';
import { DeliveryArea } from './DeliveryArea';
import { DeliveryLocationBanner } from './DeliveryLocationBanner';
import { LocationWithBadge } from './LocationWithBadge';
import { type DeliverToPage, useDeliverTo } from './useDeliverTo';

/** Most visits never open it. */
const AddressSheet = lazyPart(
  async () => (await import('../book/AddressSelectionModal')).AddressSelectionModal,
);

/** The new design keeps the strip on the home page. */
const isHidden: Record<DeliverToPage, (isTokenDesign: boolean) => boolean> = {
  home: (isTokenDesign) => !isTokenDesign && ConfigHelper.isHideDeliverToAreaOnHome(),
  listing: () => ConfigHelper.isHideDeliverToAreaOnPLP() || (!isHybris && ConfigHelper.isConceptVoltari()),
  product: () => false,
};

interface Props {
  page: DeliverToPage;
  style?: StyleProp<ViewStyle>;
}

function Strip({ page, style }: Props) {
  const { t } = useTranslation();
  const areaName = useSelector(AreaSelectionSelector.getAreaName);
  const isPromptDue =
    useSelector(AreaSelectionSelector.isAreaPromptDue) &&
    page === 'home' &&
    !ConfigHelper.isHideDeliverToAreaOnHome();
  const choice = useDeliverTo(page);
  const [wasOpened, setOpened] = useState(false);
  const open = () => {
    setOpened(true);
    choice.open();
  };
  return (
    <View>
      {isPromptDue ? (
        <DeliveryLocationBanner onAreaPress={open} onClosePress={areaChoice.postponePrompt} />
      ) : (
        <View style={[styles.strip, style]}>
          <LocationWithBadge showBadge={areaName === ''} />
          <Text numberOfLines={1}>{t('discovery:deliverTo')}</Text>
          <DeliveryArea areaName={areaName} onPress={open} />
        </View>
      )}
      {wasOpened && (
        <AddressSheet
          isModalVisible={choice.isOpen}
          onCloseModal={choice.close}
          onPressSignIn={choice.signIn}
          onPressAddLocation={choice.chooseArea}
          onPressAddressItem={choice.chooseAddress}
        />
      )}
    </View>
  );
}

/** The area that the shown products go to, with a button to change it. */
export function DeliverTo(props: Props) {
  const isTokenDesign = useTokenDesign();
  if (!ConfigHelper.shouldEnableAreaSelection() || isHidden[props.page](isTokenDesign)) return null;
  return <Strip {...props} />;
}

const styles = createStyles(({ colors, layout }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 4,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
  },
}));
