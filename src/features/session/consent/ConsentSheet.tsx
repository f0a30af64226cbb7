/*
 * Shows the data policy with a checkbox and a button that stays disabled until the box is ticked.
 * A press runs giveConsent; on success the profile is fetched again and the sheet closes, on
 * failure an alert appears and the sheet stays. Whether the sheet is shown at all is up to its
 * parent, which mounts it and handles onClose.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { Checkbox } from '@/components/form/Checkbox';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { openExternalUrl } from '@/navigation/otherApps';
import { messageOf } from '@/store/request';
import { createStyles } from '@/theme/createStyles';
import { UserActions } from '../state/UserActions';
import { giveConsent } from './giveConsent';

interface Props {
  onClose: () => void;
}

/** Explains the use of personal data, and asks for consent. */
export function ConsentSheet({ onClose }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The box starts empty, so consent always takes an act of the shopper.
  const [hasAgreed, setAgreed] = useState(false);
  const savePress = useBusyPress(async () => {
    try {
      await giveConsent();
    } catch (error) {
      // Returning here skips onClose, so the tick is kept and the shopper can press again.
      AlertHelper.error({ message: messageOf(error) });
      return;
    }
    // DataProcessingConsent judges by the profile in the store, so that has to be loaded anew to
    // learn of the consent. It happens only after giveConsent has resolved.
    dispatch(UserActions.fetchUserProfile());
    onClose();
  });

  return (
    <TitledSheet
      isVisible
      title={t('myAccount:dataProcessingPolicyTitle')}
      onClose={onClose}
      testID="dataProcessingConsent"
    >
      <View style={styles.policy}>
        <Text type="small">{t('myAccount:dataProcessingPolicy')}</Text>
        <Button
          type="link"
          size="small"
          textType="bold"
          title={t('myAccount:privacyPolicy')}
          onPress={() => openExternalUrl(ConfigHelper.getPrivacyPolicyUrl())}
        />
      </View>
      <Checkbox
        selected={hasAgreed}
        label={t('myAccount:dataProcessingConsent')}
        onPress={() => setAgreed(!hasAgreed)}
        testID="chkConsent"
      />
      <Button
        title={t('myAccount:agreeAndContinue')}
        textType="bold"
        disabled={!hasAgreed}
        {...savePress}
        testIdButton="btnAgree"
      />
    </TitledSheet>
  );
}

const styles = createStyles(({ colors }) => ({
  policy: {
    padding: 16,
    gap: 8,
    alignItems: 'flex-start',
    borderRadius: 12,
    backgroundColor: colors.screenBackgroundColor,
  },
}));
