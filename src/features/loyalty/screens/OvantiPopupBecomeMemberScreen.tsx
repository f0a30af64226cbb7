import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';
import { JoinPopUp } from '../components/JoinPopUp';
import { ProgrammeTerms } from '../components/ProgrammeTerms';
import { useJoinPopUp } from '../hooks/useJoinPopUp';

const BENEFITS: [TextKey, ImageName][] = [
  ['myAccount:earnOvantiText', 'ovantiShoppingBagIcon'],
  ['myAccount:experienceOvantiText', 'ovantiCalendarIcon'],
  ['myAccount:offerOvantiText', 'ovantiCartIcon'],
  ['myAccount:rewardsOvantiText', 'ovantiRefundIcon'],
];

/** Invites a shopper whose number has no membership. */
export function OvantiPopupBecomeMemberScreen() {
  const { t } = useTranslation();
  const popUp = useJoinPopUp('loyalty_create_popup');
  const { isBusy, isReminder } = popUp;
  return (
    <JoinPopUp onSkip={popUp.skip}>
      <Picture source={Images.ovantiNewLogo} resizeMode="contain" style={styles.logo} />
      <Text role="heading" type="large" textType="bold" style={styles.middle} testID="lblBecomeMemberTitle">
        {t('myAccount:earnRewardPointsEveryTime')}
      </Text>
      <View style={styles.line} />
      <Text isQuiet style={styles.middle} testID="lblBecomeMemberDetail">
        {t('myAccount:becomeOvantiDetail')}
      </Text>
      <View style={styles.benefits}>
        {BENEFITS.map(([text, image]) => (
          <View key={text} style={styles.benefit}>
            <View style={styles.icon}>
              <Picture source={Images[image]} resizeMode="contain" style={styles.picture} />
            </View>
            <Text type="small" textType="bold" style={styles.middle} testID="lblDetailText">
              {t(text)}
            </Text>
          </View>
        ))}
      </View>
      <Button
        title={t('myAccount:enrollInOvantiForFree')}
        isBusy={isBusy}
        onPress={() => popUp.join('create')}
        testIdButton="btnCreateYourOvantiAccount"
        testIdTitle="txtCreateYourOvantiAccount"
      />
      <Button
        type="link"
        size="small"
        title={t(isReminder ? 'myAccount:dontEnroll' : 'myAccount:remindMeLater')}
        disabled={isBusy}
        onPress={isReminder ? popUp.stop : popUp.later}
        testIdButton="btnSignUp"
        testIdTitle="txtSignUp"
      />
      <ProgrammeTerms onOpen={popUp.onTerms} />
    </JoinPopUp>
  );
}

const styles = createStyles(({ colors }) => ({
  logo: { width: 60, height: 60, alignSelf: 'center' },
  middle: { textAlign: 'center' },
  line: { width: 60, height: 1, alignSelf: 'center', backgroundColor: colors.saltPan },
  benefits: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, paddingVertical: 8 },
  benefit: { width: '50%', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  icon: { height: 44, justifyContent: 'center' },
  picture: { width: 36, height: 36 },
}));
