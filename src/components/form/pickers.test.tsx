import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { z } from 'zod';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { FormDropdown } from './FormDropdown';
import type { FormProps } from './FormProps';
import { FormUtils } from './FormUtils';
import { PickerDropdown } from './PickerDropdown';
import { useFormProps } from './useFormProps';

const data = ['S', 'M', 'L'].map((size) => ({ label: `Size ${size}`, value: size }));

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
  await draw({ onDonePress });
  await press('picker');
  await press('lbl+L');
  await press('btnCancelButton');
  expect(onDonePress).not.toHaveBeenCalled();

  await press('picker');
  // The value in the middle counts even if the wheel was never turned.
  await press('btnDoneButton');
  expect(onDonePress.mock.calls).toEqual([['S']]);
  expect(face()).toContain('Size S');
});

it('takes the option in the middle on iOS while the wheel is still turning', async () => {
  runAs({ os: 'ios' });
  const onDonePress = vi.fn();
  await draw({ value: 'S', onDonePress });
  await press('picker');
  const wheel = screen.getByTestId('lbl+S').parentElement!.parentElement!;
  wheel.scrollTop = 72;
  fireEvent.scroll(wheel);
  await press('btnDoneButton');
  expect(onDonePress.mock.calls).toEqual([['L']]);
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

const onPress = vi.fn();

it.each<[string, Partial<Props>, 'screen' | 'list' | 'nothing']>([
  ['its list', {}, 'list'],
  ['a screen, if it has a press handler', { onPress }, 'screen'],
  ['a screen, also without options', { onPress, data: [] }, 'screen'],
  ['nothing without options', { data: [] }, 'nothing'],
  ['nothing while disabled', { onPress, disable: true }, 'nothing'],
])('a picker opens %s', async (_, props, opened) => {
  for (const os of ['android', 'ios'] as const) {
    runAs({ os });
    onPress.mockClear();
    await draw(props);
    await press('picker');
    if (opened === 'list') await waitFor(() => expect(isListOpen()).toBe(true));
    expect([onPress.mock.calls.length > 0, isListOpen()]).toEqual([opened === 'screen', opened === 'list']);
    cleanup();
  }
});

it('calls the latest handler', async () => {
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
  ['in the basket the open wheel turns to it', { value: 'M', isBasket: true }, 'S', 'Size L'],
  ['elsewhere the open wheel stays', { value: 'M' }, 'S', 'Size S'],
])('shows a value that changes meanwhile; %s', async (_, props, turnedTo, onWheel) => {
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
  ['the first remaining option', data.slice(0, 2), [['S']]],
  ['nothing from an empty list', [], []],
])('takes %s when the option on the open wheel is no longer offered', async (_, left, doneCalls) => {
  runAs({ os: 'ios' });
  const onDonePress = vi.fn();
  await draw({ value: 'L', onDonePress });
  await press('picker');
  update({ data: left });
  await press('btnDoneButton');
  expect(onDonePress.mock.calls).toEqual(doneCalls);
});

it('writes a choice into the form, unless it is disabled', async () => {
  const onChange = vi.fn();
  let form!: FormProps<{ size: string }>;
  let disable!: (isDisabled: boolean) => void;
  await renderScreen(() => {
    const [isDisabled, setDisabled] = useState(false);
    disable = setDisabled;
    form = useFormProps({
      initialValues: { size: '' },
      validate: FormUtils.validate(() => z.object({ size: z.string().min(1, 'missing') })),
      onSubmit: () => {},
    });
    return <FormDropdown formProps={form} name="size" options={data} {...{ isDisabled, onChange }} />;
  });
  expect(form.errors).toEqual({ size: 'missing' });
  expect(screen.queryByTestId('lblSize')).toBeNull();
  await act(async () => form.setFieldTouched('size'));
  const error = screen.getByTestId('lblSize');
  expect(error.textContent).toBe('missing');
  expect(screen.getByTestId('drpSize').getAttribute('aria-describedby')).toBe(error.id);

  await press('drpSize');
  fireEvent.click(await screen.findByTestId('lbl+M'));
  expect(form.values.size).toBe('M');
  expect(onChange.mock.calls).toEqual([['M', form]]);

  act(() => disable(true));
  await press('drpSize');
  expect(isListOpen()).toBe(false);
});
