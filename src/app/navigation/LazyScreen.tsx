import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { BottomInset } from '@/components/toolbar/BottomInset';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { GuestInvitation } from '@/features/myLists/components/GuestInvitation';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenKey } from '@/navigation/ScreenKey';
import { shopperOf } from '@/store/shopper';
import { visitNumber } from '@/store/visitNumber';
import { Logger } from '@/utils/Logger';
import { isForMembers, outlivesVisit, screens } from './screens';

/** A screen's module exports it under its key. */
const loaders: { [Key in ScreenKey]?: () => Promise<Record<Key, ComponentType>> } = screens;

const loadedScreens = new Map<ScreenKey, ComponentType>();

/** Loads a screen's code ahead of its first opening. */
export async function loadScreen(key: ScreenKey): Promise<void> {
  const load = loaders[key] as () => Promise<Record<string, ComponentType>>;
  if (!loadedScreens.has(key)) loadedScreens.set(key, (await load())[key]);
}

/** Loads a screen's code; undefined if it is already there. */
export const loadMissingCode = (key: ScreenKey): Promise<void> | undefined =>
  loadedScreens.has(key) ? undefined : loadScreen(key).catch(() => {});

function ScreenMissing({ onRetryPress }: { onRetryPress: () => void }) {
  const canGoBack = NavigationService.navigation?.canGoBack() ?? false;
  return (
    <>
      {canGoBack && <NavToolbar displayBackArrow onBackPress={NavigationService.goBack} hideDivider />}
      <ErrorRetryView text={I18nService.t('common:pageFailed')} onPress={onRetryPress} />
    </>
  );
}

/** Replaces a members' page while a guest uses the app. */
function MembersOnly() {
  const { t } = useTranslation();
  return (
    <>
      <StatusBarColor />
      <NavToolbar displayBackArrow onBackPress={NavigationService.goBack} />
      <GuestInvitation icon="personal-information-menu" title={t('myAccount:guestAccount')} />
    </>
  );
}

/**
 * Draws a screen at once when its code has loaded. If the code fails to load, the shopper can try again. The screen
 * starts anew when the shopper signs out.
 */
export function LazyScreen({ screen }: { screen: ScreenKey }) {
  const visit = useSelector(visitNumber);
  const isClosed = !useSelector(shopperOf) && isForMembers(screen);
  const [hasFailed, setFailed] = useState(false);
  const [, setLoaded] = useState(loadedScreens.has(screen));
  // Screens measure by the window, and are drawn again when a phone is turned or folded.
  useWindowDimensions();

  useEffect(() => {
    if (hasFailed) return;
    // The code may have loaded since the first render.
    if (loadedScreens.has(screen)) {
      setLoaded(true);
      return;
    }
    loadScreen(screen).then(
      () => setLoaded(true),
      (error) => {
        Logger.error(`${screen} could not be loaded`, error);
        setFailed(true);
      },
    );
  }, [screen, hasFailed]);

  const Screen = loadedScreens.get(screen);
  return (
    // A screen reader begins here when the screen opens.
    <View role="main" tabIndex={-1} style={styles.whole}>
      {Screen && (isClosed ? <MembersOnly /> : <Screen key={outlivesVisit(screen) ? undefined : visit} />)}
      {!Screen && hasFailed && <ScreenMissing onRetryPress={() => setFailed(false)} />}
      {!Screen && !hasFailed && <ActivityIndicator color="#999" style={styles.whole} />}
      {/* The launch picture fills the phone's screen, as the host's own one before it. */}
      {screen !== 'LaunchScreen' && <BottomInset />}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
