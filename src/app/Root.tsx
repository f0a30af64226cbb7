import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { NetworkStatusListener } from '@/api/NetworkStatusListener';
import { ToastHost } from '@/components/notice/ToastHost';
import { PushInvitation } from '@/features/inbox/invitation/PushInvitation';
import { I18nService } from '@/i18n/I18nService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { RootNavigator } from './navigation/RootNavigator';
import { createStore } from './store/createStore';
import CodePushSync from './updates/CodePushSync';
import { useStartUp } from './useStartUp';

const startStore = () => {
  StoreProviderService.init(createStore);
  return StoreProviderService.getStore();
};

export function Root() {
  const [store] = useState(startStore);
  const isReady = useStartUp();
  if (!isReady) return null;

  const direction = I18nService.isRTL ? 'rtl' : 'ltr';
  return (
    <Provider store={store}>
      <NetworkStatusListener />
      <SafeAreaProvider>
        <View style={styles.whole} {...{ dir: direction }}>
          <RootNavigator direction={direction} />
          <PushInvitation />
          <ToastHost />
          <CodePushSync />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
