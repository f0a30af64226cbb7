import { configureStore } from '@reduxjs/toolkit';
import { cleanup, render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { StateAwareComponent } from './StateAwareComponent';

beforeAll(() => I18nService.init());
afterEach(cleanup);

const store = configureStore({ reducer: () => ({}) });
const content = <Text>content</Text>;
const view = <Text>own view</Text>;
const [code] = Object.keys(ConfigHelper.getApiErrorMessages());

test.each([
  ['the content', {}, 'content'],
  ['an error rather than anything else', { error: 'Broken', loading: true, empty: true }, 'Broken'],
  ['the configured text of an error', { error: code }, ConfigHelper.getApiErrorMessagesByError(code)],
  ['a technical error in general words', { error: 'Error from API Client' }, 'Something went wrong.'],
  [
    'general words for an error code without a text',
    { error: 'loyalty.missing.mobile.number' },
    'Something went wrong. Please try again.',
  ],
  [
    'that something no longer exists, without a retry button',
    { error: 'WishListNoExists', onErrorPress: () => {} },
    'This list no longer exists',
  ],
  ['no error for an empty text', { error: '' }, 'content'],
  ['the loading view before the empty one', { loading: true, empty: true, renderLoading: view }, 'own view'],
  [
    'a custom empty view rather than the text',
    { empty: true, emptyText: 'Nothing', renderEmpty: view },
    'own view',
  ],
  ['the text for an empty page', { empty: true, emptyText: 'Nothing' }, 'Nothing'],
])('shows %s', (_, state, text) => {
  const { container } = render(
    <Provider store={store}>
      <StateAwareComponent renderComponent={content} {...state} />
    </Provider>,
  );
  expect(screen.getByText(text)).toBeTruthy();
  // An icon is a letter of its own font.
  expect(container.textContent?.replace(/[\uE000-\uF8FF]/g, '')).toBe(text);
});

test('buttons beside a loading page can still be pressed', () => {
  render(
    <Provider store={store}>
      <View>
        <Text>back</Text>
        <StateAwareComponent loading />
      </View>
    </Provider>,
  );
  expect(screen.getByText('back').closest('[inert]')).toBeNull();
});
