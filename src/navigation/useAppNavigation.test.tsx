import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { NavigationService } from './NavigationService';
import { type AppNavigation, useAppNavigation, useParams } from './useAppNavigation';

let first: AppNavigation;
let second: AppNavigation;
let third: AppNavigation;

function First() {
  first = useAppNavigation();
  return <Text>{useParams<'productDetails'>().code}</Text>;
}

function Second() {
  second = useAppNavigation();
  return <Text>second</Text>;
}

function Third() {
  third = useAppNavigation();
  return null;
}

test('a screen without parameters gets the same empty object at each rendering', async () => {
  const paramObjects = new Set<object>();
  let drawAgain = () => {};
  await renderScreen(() => {
    const [, count] = useState(0);
    drawAgain = () => count((times) => times + 1);
    paramObjects.add(useParams());
    return null;
  });
  act(() => drawAgain());
  expect(paramObjects.size).toBe(1);
});

test('a screen that was already closed does not close another one later', async () => {
  await renderScreen(First, { others: { basket: Second, payment: Third } });
  act(() => first.navigate('basket'));
  act(() => second.navigate('payment'));
  act(() => third.goBack());
  act(() => third.goBack());
  act(() => third.returnWith<'productDetails'>({ code: 'c' }));
  act(() => third.pop());
  expect(second.isFocused()).toBe(true);
});

test.each<[string, () => void]>([
  ['goes back', () => second.goBack()],
  ['returns something', () => second.returnWith<'productDetails'>({ code: 'c' })],
  ['is popped', () => second.pop()],
])('a screen that %s after another has opened closes itself, not the other one', async (_, close) => {
  await renderScreen(First, { others: { basket: Second, payment: Third } });
  act(() => first.navigate('basket'));
  act(() => second.navigate('payment'));
  act(close);
  expect(third.isFocused()).toBe(true);
  act(() => third.goBack());
  expect(first.isFocused()).toBe(true);
});

test('a screen that is replaced after another has opened does not close the other one', async () => {
  await renderScreen(First, { others: { basket: Second, payment: Third } });
  act(() => first.navigate('basket'));
  act(() => first.replace('payment'));
  expect(second.isFocused()).toBe(true);
  act(() => second.goBack());
  expect(third.isFocused()).toBe(true);
});

const Tabs = createBottomTabNavigator<Record<string, undefined>>();
const Inner = createNativeStackNavigator<Record<string, undefined>>();

const InTab = () => (
  <Inner.Navigator>
    <Inner.Screen name="search" component={First} />
    <Inner.Screen name="offers" component={Second} />
  </Inner.Navigator>
);

test('replacing the first screen of a tab keeps it below the new one', async () => {
  await renderScreen(() => (
    <Tabs.Navigator>
      <Tabs.Screen name="searchStack" component={InTab} />
    </Tabs.Navigator>
  ));
  act(() => first.replace('offers'));
  expect(second.isFocused()).toBe(true);
  act(() => second.goBack());
  expect(first.isFocused()).toBe(true);
});

const Lists = () => (
  <Inner.Navigator>
    <Inner.Screen name="myLists" component={Second} />
  </Inner.Navigator>
);

test('a screen that belongs to another tab opens in that tab', async () => {
  await renderScreen(() => (
    <Tabs.Navigator>
      <Tabs.Screen name="searchStack" component={InTab} />
      <Tabs.Screen name="myListStack" component={Lists} />
    </Tabs.Navigator>
  ));
  act(() => first.push('myLists'));
  expect(second.isFocused()).toBe(true);
});

test('a screen reads its parameters, is told of its focus and opens another one', async () => {
  const view = await renderScreen(First, { params: { code: 'a' }, others: { basket: Second } });
  const handle = first;
  const onFocus = vi.fn();
  first.addListener('focus', onFocus);

  act(() => first.setParams<'productDetails'>({ code: 'b' }));
  expect(first).toBe(handle);
  expect(view.getByText('b')).toBeTruthy();

  act(() => first.navigate('basket'));
  expect([first.isFocused(), second.isFocused()]).toEqual([false, true]);
  act(() => second.pop());
  expect(onFocus).toHaveBeenCalledTimes(1);
});

test('a double press opens one screen, and that one can open another of its kind', async () => {
  await renderScreen(First, { others: { basket: Second } });
  const depth = () => NavigationService.navigation?.getRootState()?.routes.length;
  act(() => {
    first.push('basket');
    first.push('basket');
  });
  expect(depth()).toBe(2);
  act(() => second.push('basket'));
  expect(depth()).toBe(3);
});
