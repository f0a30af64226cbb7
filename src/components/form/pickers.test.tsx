import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { z } from 'zod';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { DropdownViewState } from './DropdownViewState';
import { FormDropdown } from './FormDropdown';
import type { FormProps } from './FormProps';
import { FormUtils } from './FormUtils';
import type { Option } from './Option';
import { PickerDropdown } from './PickerDropdown';
import { useFormProps } from './useFormProps';

const data = ['S', 'M', 'L'].map((size) => ({ label: `Size ${size}`, value: size }));
const { SIMPLIFIED_VIEW } = DropdownViewState;

type Props = ComponentProps<typeof PickerDropdown>;
let update: (props: Partial<Props>) => void;

async function draw(initial: Partial<Props>) {
  await renderScreen(() => {
    const [props, setProps] = useState(initial);
    update = (next) => act(() => setProps({ ...props, ...next }));
    return <PickerDropdown data={data} placeholder="Choose" testID="picker" {...props} />;
  });
}

const press = (id: string) => act(async () => fireEvent.click(screen.getByTestId(id)));
const face = () => screen.getByTestId('picker').textContent;
const isListOpen = () => screen.queryByTestId('lbl+M') !== null;
const chosenOnWheel = () => document.querySelector('[role=option][aria-selected=true]')?.textContent;

beforeEach(() => runAs());
afterEach(cleanup);

it('takes an option on iOS when the shopper is done, and none when they cancel', async () => {
  runAs({ os: 'ios' });
  const onDonePress = vi.fn();
  const onValueChange = vi.fn();
  await draw({ onDonePress, onValueChange });
  await press('picker');
  await press('lbl+L');
  expect(onValueChange).toHaveBeenCalledWith('L');
  await press('btnCancelButton');
  expect(onDonePress).not.toHaveBeenCalled();

  await press('picker');
  // The value in the middle counts even if the wheel was never turned.
  await press('btnDoneButton');
  expect(onDonePress.mock.calls).toEqual([['S']]);
  expect(face()).toContain('Size S');
});

it('takes an option on Android at once, by press or by key', async () => {
  const onDonePress = vi.fn();
  await draw({ value: 'S', onDonePress });
  await press('picker');
  fireEvent.click(await screen.findByTestId('lbl+M'));
  await press('picker');
  const list = await screen.findByRole('listbox');
  for (const key of ['End', 'ArrowUp', 's', 'Enter']) fireEvent.keyDown(list, { key });
  expect(onDonePress.mock.calls).toEqual([['M'], ['S']]);
  await waitFor(() => expect(isListOpen()).toBe(false));
});

it.each<[string, 'android' | 'ios', Partial<Props>, { opensScreen: boolean; opensList: boolean }]>([
  ['simplified', 'android', { dropDownViewType: SIMPLIFIED_VIEW }, { opensScreen: true, opensList: false }],
  ['simplified', 'ios', { dropDownViewType: SIMPLIFIED_VIEW }, { opensScreen: true, opensList: false }],
  [
    'new collection',
    'android',
    { newCTC: true, onPress: undefined },
    { opensScreen: false, opensList: true },
  ],
  ['plain', 'android', {}, { opensScreen: false, opensList: true }],
  ['plain', 'ios', {}, { opensScreen: true, opensList: true }],
  ['platform', 'ios', { dropDownViewType: 'RENDER_PICKER' }, { opensScreen: true, opensList: true }],
  ['still empty', 'android', { data: [] }, { opensScreen: false, opensList: false }],
  ['disabled', 'android', { disable: true }, { opensScreen: false, opensList: false }],
  ['disabled', 'ios', { disable: true }, { opensScreen: false, opensList: false }],
])('opens what a %s picker on %s is to open', async (_, os, props, { opensScreen, opensList }) => {
  runAs({ os });
  const onPress = vi.fn();
  await draw({ onPress, ...props });
  await press('picker');
  if (opensList) await waitFor(() => expect(isListOpen()).toBe(true));
  expect([onPress.mock.calls.length > 0, isListOpen()]).toEqual([opensScreen, opensList]);
});

it('runs the handler of the latest drawing', async () => {
  const first = vi.fn();
  const second = vi.fn();
  await draw({ onDonePress: first });
  await press('picker');
  update({ onDonePress: second });
  fireEvent.click(await screen.findByTestId('lbl+M'));
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledWith('M');
});

it.each<[string, Partial<Props>, string | undefined, string]>([
  ['a basket follows', { value: 'M', isBasket: true }, 'S', 'Size L'],
  ['others leave it to the shopper', { value: 'M' }, 'S', 'Size S'],
  ['an address follows before a choice', { isAddress: true }, undefined, 'Size L'],
  ['an address follows before a choice only', { isAddress: true }, 'M', 'Size M'],
])('shows a value that arrives; on the open wheel %s', async (_, props, turnedTo, onWheel) => {
  runAs({ os: 'ios' });
  await draw(props);
  await press('picker');
  if (turnedTo) await press(`lbl+${turnedTo}`);
  update({ value: 'L' });
  expect(chosenOnWheel()).toBe(onWheel);
  await press('btnCancelButton');
  expect(face()).toContain('Size L');
});

it.each([
  ['the first that is left', data.slice(0, 2), [['S']]],
  ['none of an empty list', [], []],
])('takes %s when the one on the open wheel has gone', async (_, left, taken) => {
  runAs({ os: 'ios' });
  const onDonePress = vi.fn();
  await draw({ value: 'L', onDonePress });
  await press('picker');
  update({ data: left });
  await press('btnDoneButton');
  expect(onDonePress.mock.calls).toEqual(taken);
});

it('writes a choice into the form; a disabled one takes only what comes from outside', async () => {
  const onChange = vi.fn();
  let form!: FormProps<{ size: string }>;
  let choose!: (option: Option) => void;
  let disable!: (isDisabled: boolean) => void;
  await renderScreen(() => {
    const [selectedVal, setSelected] = useState<Option>();
    const [isDisabled, setDisabled] = useState(false);
    choose = setSelected;
    disable = setDisabled;
    form = useFormProps({
      initialValues: { size: '' },
      validate: FormUtils.validate(() => z.object({ size: z.string().min(1, 'missing') })),
      onSubmit: () => {},
    });
    return (
      <FormDropdown formProps={form} name="size" options={data} {...{ selectedVal, isDisabled, onChange }} />
    );
  });
  expect(form.errors).toEqual({ size: 'missing' });
  expect(screen.queryByTestId('lblSize')).toBeNull();
  await act(async () => form.setFieldTouched('size'));
  expect(screen.getByTestId('lblSize').textContent).toBe('missing');

  await press('drpSize');
  fireEvent.click(await screen.findByTestId('lbl+M'));
  expect(form.values.size).toBe('M');
  expect(onChange).toHaveBeenLastCalledWith('M', form);

  act(() => disable(true));
  await press('drpSize');
  expect(isListOpen()).toBe(false);
  act(() => choose(data[2]));
  expect(form.values.size).toBe('L');
  expect(onChange).toHaveBeenLastCalledWith(data[2], form);
});
