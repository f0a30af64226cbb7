import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { distanceText } from '../services/distanceText';
import type { Merchant, Outlet } from '../services/OffersServiceTypes';

interface Props {
  visible: boolean;
  data: Merchant;
  onSelect: (outlet: Outlet) => void;
  onClose: () => void;
}

/** Lets the member choose the branch. */
export function OutletLocationsModal({ visible, data, onSelect, onClose }: Props) {
  const { t } = useTranslation();
  const { name, logo_url: logo, outlets = [] } = data;
  const content = (
    <>
      <View style={styles.head}>
        <Picture source={logo} style={styles.logo} />
        <View style={styles.fill}>
          <Text role="heading" textType="bold" numberOfLines={2}>
            {name}
          </Text>
          <Text type="small" isQuiet>
            {t('myAccount:locations', { count: outlets.length })}
          </Text>
        </View>
        <Button type="link" title={t('common:cancel')} onPress={onClose} testIdButton="btnCloseOutlets" />
      </View>
      <ScrollView style={styles.list}>
        {outlets.map((outlet, at) => (
          <Touchable
            key={outlet.id}
            onPress={() => onSelect(outlet)}
            style={[styles.row, at > 0 && styles.divided]}
            testID="btnOutlet"
          >
            <View style={styles.fill}>
              <Text textType="bold" numberOfLines={2}>{`${name} - ${outlet.name}`}</Text>
              <Text type="small" isQuiet numberOfLines={4}>
                {outlet.human_location}
              </Text>
            </View>
            <Text type="small">{distanceText(outlet.distance)}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </>
  );
  return (
    <BottomSheetModal isModalVisible={visible} onCloseModal={onClose} content={content} aria-label={name} />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: layout.screenPadding,
  },
  logo: { width: 42, height: 42, borderRadius: 8, borderWidth: 1, borderColor: colors.lightGray },
  fill: { flex: 1, gap: 2 },
  list: { maxHeight: 500 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    marginHorizontal: layout.screenPadding,
  },
  divided: { borderTopWidth: 1, borderColor: colors.veryLightGray },
}));
