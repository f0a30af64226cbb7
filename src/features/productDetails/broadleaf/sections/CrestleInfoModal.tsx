import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { TickedList } from '@/components/text/TickedList';
import { loadDetailsMessages } from '@/features/content/services/detailsMessages';
import { useTranslation } from '@/i18n/useTranslation';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';

interface Props {
  onJoin: () => void;
  onClose: () => void;
}

/** Advantages of the shop's paid membership. */
export function CrestleInfoModal({ onJoin, onClose }: Props) {
  const { t } = useTranslation();
  const messages = useOptionalData(loadDetailsMessages);
  const { membershipTitle, membershipDetails = [] } = messages?.crestleInformation ?? {};
  return (
    <BottomSheetModal
      isModalVisible
      onCloseModal={onClose}
      testID="CrestleInfoModal"
      content={
        <View style={styles.content}>
          <Text role="heading" type="large" textType="bold">
            {membershipTitle || t('checkOut:memberShip')}
          </Text>
          <TickedList texts={membershipDetails} />
          <Button title={t('checkOut:becomeMember')} onPress={onJoin} testIdButton="btnJoinCrestle" />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  content: { gap: 16, paddingHorizontal: layout.screenPadding, paddingVertical: 12 },
}));
