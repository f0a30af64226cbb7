import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import type { ScreenKey } from '@/navigation/ScreenKey';
import { Logger } from '@/utils/Logger';
import { PlaceholderScreen } from './PlaceholderScreen';
import { screens } from './screens';

const loaded = new Map<ScreenKey, ComponentType>();

/** Loads a screen's code ahead of its first opening. */
export async function loadScreen(key: ScreenKey): Promise<void> {
  const load = screens[key] as (() => Promise<Record<string, ComponentType>>) | undefined;
  if (!loaded.has(key)) loaded.set(key, load ? (await load())[key] : PlaceholderScreen);
}

/** A screen whose code is there is drawn at once. One whose code did not arrive can be asked for again. */
export function LazyScreen({ screen }: { screen: ScreenKey }) {
  const [hasFailed, setFailed] = useState(false);
  const [, setLoaded] = useState(loaded.has(screen));

  useEffect(() => {
    if (hasFailed || loaded.has(screen)) return;
    loadScreen(screen).then(
      () => setLoaded(true),
      (error) => {
        Logger.error(`${screen} could not be loaded`, error);
        setFailed(true);
      },
    );
  }, [screen, hasFailed]);

  const Screen = loaded.get(screen);
  if (Screen) return <Screen />;
  return (
    <View style={styles.middle}>
      {hasFailed ? (
        <Pressable accessibilityRole="button" onPress={() => setFailed(false)}>
          <Text style={styles.retry}>{I18nService.t('common:retry')}</Text>
        </Pressable>
      ) : (
        <ActivityIndicator color="#999" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  retry: { padding: 16, fontWeight: '600' },
});
