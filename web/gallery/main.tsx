import { configureStore } from '@reduxjs/toolkit';
import { type ComponentType, lazy, Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { AppStore } from '@/app/store/createStore';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { appRoot } from '@/root';
import { prepareStorage } from '@/storage/prepareStorage';
import { StoreProviderService } from '@/store/StoreProviderService';
import '@/theme/fonts/web/fonts.css';
import { loadFonts } from '@/theme/fonts/loadFonts.web';
import { resolveTilloDesignToken } from '@/theme/tokens/designToken';
import { conceptCodes, countryCodes } from '../../sandbox/catalogue/concepts';

const ROOTS = ['hybris', 'broadleaf'];
const pages = import.meta.glob<{ default: ComponentType }>('./stories/*.tsx');
const nameOf = (path: string) => path.replace(/.*\/|\.tsx$/g, '');

const parameters = new URLSearchParams(location.search);
const look = parameters.get('look');
const page = parameters.get('page');

/** Parameters of the address. The first value is the default. */
const CHOICES = {
  concept: conceptCodes,
  os: ['android', 'ios'],
  country: countryCodes,
  lang: ['en', 'ar'],
  look: ['classic', 'token', 'tillo'],
};

/** Always with a country, because the language is ignored without one. */
const addressWith = (name: string, value: string) =>
  `?${new URLSearchParams({ country: 'ae', ...Object.fromEntries(parameters), [name]: value })}`;

const Choices = () => (
  <nav style={{ display: 'flex', flexWrap: 'wrap', gap: 8, marginBottom: 16 }}>
    {Object.entries({ ...CHOICES, page: ['', ...Object.keys(pages).map(nameOf)] }).map(([name, values]) => (
      <select
        key={name}
        aria-label={name}
        value={parameters.get(name) ?? values[0]}
        onChange={({ target }) => location.assign(addressWith(name, target.value))}
      >
        {values.map((value) => (
          <option key={value} value={value}>
            {value || 'all pages'}
          </option>
        ))}
      </select>
    ))}
    {ROOTS.map((root) => (
      <a key={root} href={`/${root}/${location.search}`} aria-current={root === appRoot || undefined}>
        {root}
      </a>
    ))}
  </nav>
);

const Index = () =>
  Object.keys(pages).map((path) => (
    <Text key={path} style={{ fontSize: 18, padding: 12 }} {...{ href: addressWith('page', nameOf(path)) }}>
      {nameOf(path)}
    </Text>
  ));

const chosen = Object.entries(pages).find(([path]) => nameOf(path) === page)?.[1];
const Page = chosen ? lazy(chosen) : Index;

const recommendations = {
  isTokenizedUIRevampEnabled: look === 'token',
  isTilloRevampEnabled: look === 'tillo',
};

async function start(): Promise<void> {
  await prepareStorage();
  await LocaleService.load();
  await I18nService.init();
  loadFonts();
  resolveTilloDesignToken(look === 'tillo', false);
  // The slices that controls read, without the app's watchers.
  const store = configureStore({
    reducer: () => ({ recommendations, search: {}, network: { isConnected: true } }),
  });
  StoreProviderService.init(() => store as unknown as AppStore);

  const direction = I18nService.isRTL ? 'rtl' : 'ltr';
  createRoot(document.getElementById('app') as HTMLElement).render(
    <Provider store={store}>
      <SafeAreaProvider>
        <View style={{ padding: 16, minHeight: '100%' }} {...{ dir: direction }}>
          <Choices />
          <Suspense>
            <Page />
          </Suspense>
        </View>
      </SafeAreaProvider>
    </Provider>,
  );
}

start();
