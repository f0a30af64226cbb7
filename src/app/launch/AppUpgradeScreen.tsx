/*
 * Covers the app with the concept's logo and lays a pop-up over it, whose only button leads to the
 * update. A press closes the pop-up and opens the configured address or the store, while the logo
 * stays. Texts and address come from `ConfigHelper`, so the configuration must be loaded before
 * this screen is shown.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Backdrop } from '@/components/modal/Backdrop';
import { PopUp } from '@/components/modal/PopUp';
import { Text } from '@/components/text/Text';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AppStoreUtils } from '@/navigation/AppStoreUtils';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Opens the configured address, else the app's page in the phone's store. */
function onUpdatePress(): Promise<void> {
  // An empty address counts as none and also leads to the store.
  const { storeUrl } = ConfigHelper;
  return storeUrl ? AppStoreUtils.openLinkURL(storeUrl) : AppStoreUtils.openAppStore();
}

/**
 * Asks the shopper to update an outdated version. The alert is part of the screen, because the phone's own would stay
 * after the shop has opened again.
 */
export function AppUpgradeScreen() {
  // Open from the first render, so a screen that is mounted anew asks again.
  const [isOpen, setOpen] = useState(true);
  const { forceUpgradeMessage, forceUpgradeTitle } = ConfigHelper;
  // The pop-up closes at once, without waiting until the other app has opened.
  const update = () => {
    setOpen(false);
    onUpdatePress();
  };

  // The logos are compared by their entries in `Images`, not by their content: a shared entry
  // gives one logo, two entries give both, with the Arabic one on top.
  return (
    <>
      <StatusBarColor />
      <View style={styles.screen}>
        {/* Some shops have the same logo in both languages. */}
        {Images.splashImageAr !== Images.splashImage && (
          <Picture
            source={Images.splashImageAr}
            resizeMode="contain"
            aria-label={ConfigHelper.getConceptName()}
            style={styles.arabic}
            testID="iLogoAr"
          />
        )}
        <Picture
          source={Images.splashImage}
          resizeMode="contain"
          aria-label={ConfigHelper.getConceptName()}
          style={styles.english}
          testID="iLogo_en"
        />
      </View>
      <PopUp visible={isOpen}>
        <View style={styles.middle}>
          <Backdrop style={styles.dimmed} />
          <View style={styles.card}>
            <Text style={styles.message}>{forceUpgradeMessage}</Text>
            <Button title={forceUpgradeTitle} onPress={update} testIdButton="btnUpdate" />
          </View>
        </View>
      </PopUp>
    </>
  );
}

/**
 * The card takes 86% of the width up to a limit of 340. On a screen 360 wide it measures about
 * 310; on one 400 wide, 86% would be 344, so the limit applies.
 */
const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  arabic: { width: 240, height: 80, marginVertical: 2 },
  dimmed: { backgroundColor: colors.overlayGray },
  card: {
    width: '86%',
    maxWidth: 340,
    gap: 20,
    padding: 20,
    backgroundColor: colors.white,
    borderRadius: 12,
  },
  message: { textAlign: 'center' },
  english: { width: 250, height: 80 },
}));
