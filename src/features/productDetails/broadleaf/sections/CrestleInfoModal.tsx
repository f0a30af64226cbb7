import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { loadDetailsMessages } from '@/features/home/services/detailsMessages';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnswerFor } from '@/store/useAnswerFor';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  onJoinCrestleClicked: () => void;
  onCloseButtonClick: () => void;
}

/** What a paid membership of the shop brings. */
export function CrestleInfoModal({ onJoinCrestleClicked, onCloseButtonClick }: Props) {
  const { t } = useTranslation();
  const messages = useAnswerFor('What members get', 'membership', loadDetailsMessages);
  const { membershipTitle = t('checkOut:memberShip'), membershipDetails = [] } =
    messages?.crestleInformation ?? {};
  return (
    <BottomSheetModal
      isModalVisible
      onCloseModal={onCloseButtonClick}
      testID="CrestleInfoModal"
      content={
        <View style={styles.content}>
          <Text role="heading" type="large" textType="bold">
            {membershipTitle}
          </Text>
          {membershipDetails.map((detail) => (
            <View key={detail} style={styles.row}>
              <FontIcon name="tick" size={16} color={theme.colors.green} />
              <Text style={styles.text}>{detail}</Text>
            </View>
          ))}
          <Button
            title={t('checkOut:becomeMember')}
            viewClassName="checkout:ctaButton"
            onPress={onJoinCrestleClicked}
            testIdButton="btnJoinCrestle"
          />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  content: { gap: 16, paddingHorizontal: layout.screenPadding, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
}));
