import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { reasonForShopper } from '@/api/messageForShopper';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { TextField } from '@/components/form/TextField';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Logger } from '@/utils/Logger';

const LOOKS_LIKE_EMAIL = /^\S+@\S+\.\S+$/;

/** Asks for the e-mail address that the shop notifies when an article is back in stock. */
function NotifyMe({ productId }: { productId: string }) {
  const { t } = useTranslation();
  const profile = useSelector(UserSelector.getUserProfile);
  const [address, setAddress] = useState(profile?.email ?? '');
  const [isDone, setDone] = useState(false);

  const { isBusy, onPress: submit } = useBusyPress(async () => {
    try {
      await ProductDetailService.setOutOfStockNotify(productId, address.trim());
      setDone(true);
    } catch (error) {
      Logger.warn('Sending the wish to be notified failed', error);
      AlertHelper.error({ message: reasonForShopper(error) });
    }
  });

  return (
    <View style={styles.content}>
      <Text role="heading" textType="bold" type="medium">
        {t('discovery:notifyMeTitle')}
      </Text>
      {isDone ? (
        <Text role="status">{t('discovery:notifyMeDone', { email: address.trim() })}</Text>
      ) : (
        <>
          <TextField
            value={address}
            onValueChange={setAddress}
            label={t('discovery:yourEmail')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            testID="txtNotifyEmail"
          />
          <Button
            title={t('discovery:notifyMe')}
            disabled={!LOOKS_LIKE_EMAIL.test(address.trim())}
            isBusy={isBusy}
            onPress={submit}
            testIdButton="btnNotifyMe"
          />
        </>
      )}
    </View>
  );
}

interface Props {
  /** The article that is sold out. */
  productId: string;
  isVisible: boolean;
  onClose: () => void;
}

export const NotifySheet = ({ productId, isVisible, onClose }: Props) => (
  <BottomSheetModal
    isModalVisible={isVisible}
    onCloseModal={onClose}
    testID="notifyMe"
    content={<NotifyMe key={productId} productId={productId} />}
  />
);

const styles = createStyles(({ layout }) => ({
  content: { paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 16 },
}));
