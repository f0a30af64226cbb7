/*
 * Runs the launch while the introduction is on the screen, and offers a retry when it fails.
 * `useLaunch` gives `launch` a promise that the introduction resolves through `onEnd`, so loading
 * and film go on side by side. After a failure an alert appears, the button replaces the spinner,
 * and either a press or a new connection starts again.
 */
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useOnReconnect } from '@/api/useOnReconnect';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { LaunchIntroduction } from './LaunchIntroduction';
import { launch } from './launch';
import { startLaunchTraces } from './startLaunchTraces';

/**
 * A promise runs its executor at once, so `end` is already the resolver when the pair is returned.
 * Only its first call counts; later ones change nothing.
 */
function makeIntroduction() {
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  return { ended, end };
}

/** Starts the app, and again when the shopper asks for it after a failure. */
function useLaunch() {
  // Made once for each mount. A retry gets the same promise, so an introduction that has already
  // ended isn't waited for again.
  const [introduction] = useState(makeIntroduction);
  const [isRetry, setRetry] = useState(false);

  const start = useCallback(async () => {
    // Brings the spinner back and takes the callback away from `useOnReconnect`.
    setRetry(false);
    const { status, message } = await launch(introduction.ended);
    if (status) return;
    // Shown at the top, so that it doesn't cover the button.
    AlertHelper.error({ title: message || I18nService.t('common:genericError'), position: 'top' });
    setRetry(true);
  }, [introduction]);

  // `start` keeps its identity because `introduction` doesn't change, so a new render doesn't
  // launch again. The traces begin before the launch.
  useEffect(() => {
    startLaunchTraces();
    start();
  }, [start]);

  // Only a failed launch is repeated on a new connection. During a running one no callback is
  // given, so that a second doesn't begin beside it.
  useOnReconnect(isRetry ? start : undefined);

  return { isRetry, retry: start, onIntroductionEnd: introduction.end };
}

/** The first screen of each start. It is replaced as soon as the next one is known. */
export function LaunchScreen() {
  const { t } = useTranslation();
  const { isRetry, retry, onIntroductionEnd } = useLaunch();
  const [hasFilm, setHasFilm] = useState(false);
  // Must be stable, because the introduction may have it among the dependencies of its effect.
  const onFilm = useCallback(() => setHasFilm(true), []);
  const { loaderIndicatorColor, splashScreenIndicatorColor } = theme.colors;
  return (
    <View style={styles.screen}>
      {PlatformUtils.isAndroid() && <StatusBarColor barColor={theme.colors.splashScreenBackgroundColor} />}
      <View style={styles.middle}>
        <LaunchIntroduction onFilm={onFilm} onEnd={onIntroductionEnd} />
      </View>
      <View style={styles.foot}>
        {isRetry ? (
          <Button title={t('common:retry')} onPress={retry} testIdButton="btnRetry" />
        ) : (
          <ActivityIndicator
            size="large"
            color={hasFilm ? loaderIndicatorColor : splashScreenIndicatorColor}
            testID="aiLoading"
          />
        )}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.splashScreenBackgroundColor },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  foot: { position: 'absolute', bottom: 120, start: 0, end: 0, minHeight: 48, alignItems: 'center' },
}));
