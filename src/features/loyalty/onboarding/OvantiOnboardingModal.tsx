import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Backdrop } from '@/components/modal/Backdrop';
import { PopUp } from '@/components/modal/PopUp';
import { Rising } from '@/components/modal/Rising';
import { prefersLessMotion } from '@/components/motion/motion';
import { Text } from '@/components/text/Text';
import { BottomInset } from '@/components/toolbar/BottomInset';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AnimationPlayer } from '@/platform/AnimationPlayer';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';
import { openAnimation } from '@/theme/images/openAnimation';
import { useTierBenefits } from '../hooks/useTierBenefits';
import { LoyaltyActions } from '../state/LoyaltyActions';
import { OvantiUserTierUtils, tierTitle } from '../tierDesign';

/** Welcomes a member to a new tier, with its advantages. */
export function OvantiOnboardingModal({ userTier }: { userTier: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { extraOffers, offerValue } = useTierBenefits()(userTier);
  const close = () => dispatch(LoyaltyActions.updateOvantiOnboardStatus());
  const [confetti] = useState(() => openAnimation('confetti'));
  const rows: [isGiven: boolean, icon: ImageName, text: TextKey][] = [
    [extraOffers > 0, 'ovantiIconNew', 'myAccount:tierMorePoints'],
    [offerValue > 0, 'iconExclusiveOffer', 'myAccount:tierPartnerOffers'],
    [true, 'expressTruck', 'myAccount:tierDelivery'],
  ];
  return (
    <PopUp visible onClose={close} testID="tierOnboarding">
      <Backdrop onPress={close} style={styles.dimmed} />
      <Rising isRisen style={styles.sheet}>
        <LinearGradient
          colors={OvantiUserTierUtils.getTierGradient(userTier)}
          towards="end"
          style={styles.band}
        >
          <Touchable
            aria-label={t('common:close')}
            onPress={close}
            style={styles.close}
            testID="btnCloseOnboarding"
          >
            <Picture source={Images.closeIcon} resizeMode="contain" style={styles.cross} />
          </Touchable>
          <View style={styles.panel}>
            <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.logo} />
            <Text role="heading" type="extraLarge" textType="bold" style={styles.centred}>
              {t('myAccount:welcomeToTier', { tier: tierTitle(userTier) })}
            </Text>
            <Text isQuiet style={styles.centred}>
              {t('myAccount:tierReached')}
            </Text>
            <View style={styles.rule} />
            {rows.map(
              ([isGiven, icon, text]) =>
                isGiven && (
                  <View key={icon} style={styles.row}>
                    <Picture source={Images[icon]} resizeMode="contain" style={styles.icon} />
                    <Text style={styles.fill}>{t(text, { extraOffers, offerValue })}</Text>
                  </View>
                ),
            )}
            <Button
              title={t('myAccount:viewMyAccount')}
              textType="bold"
              onPress={() => {
                close();
                navigateToLoyaltyScreen(navigation);
              }}
              containerStyle={styles.button}
              testIdButton="btnToMembership"
            />
          </View>
          <BottomInset />
          <View style={styles.confetti}>
            <AnimationPlayer
              source={confetti}
              isPlaying={!prefersLessMotion()}
              loop={false}
              style={styles.whole}
            />
          </View>
        </LinearGradient>
      </Rising>
    </PopUp>
  );
}

const styles = createStyles(({ colors }) => ({
  dimmed: { backgroundColor: colors.overlayGray },
  sheet: { marginTop: 'auto' },
  band: {
    paddingHorizontal: 20,
    paddingTop: 72,
    paddingBottom: 24,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
  },
  close: {
    position: 'absolute',
    top: 16,
    end: 20,
    zIndex: 2,
    width: 32,
    height: 32,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  cross: { width: 16, height: 16 },
  panel: {
    alignItems: 'center',
    gap: 12,
    paddingTop: 60,
    paddingBottom: 20,
    paddingHorizontal: 24,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  logo: { position: 'absolute', top: -32, width: 80, height: 80 },
  centred: { textAlign: 'center' },
  rule: { width: 60, height: 1, backgroundColor: colors.lightGray },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, alignSelf: 'stretch' },
  icon: { width: 24, height: 24 },
  fill: { flex: 1 },
  button: { alignSelf: 'stretch', marginTop: 8 },
  confetti: {
    position: 'absolute',
    top: 0,
    bottom: -50,
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  whole: { width: '100%', height: '100%' },
}));
