import { act, fireEvent, screen } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { holdBack, pause } from '@/testing/shop';
import { sentMessages } from '@/testing/shoppers';
import { GiftCardSenderDetailsForm, type SenderFormHandle } from './GiftCardSenderDetailsForm';

const [own, other] = isHybris ? ['501234567', '507654321'] : ['51112233', '51113322'];

const press = (element: HTMLElement) => act(async () => void fireEvent.click(element));
const type = (testId: string, value: string) =>
  act(async () => void fireEvent.change(screen.getByTestId(testId), { target: { value } }));

test.each([
  ['the number that it was sent to', own, 1],
  ['no number that was typed meanwhile', other, 0],
])('a code that is checked late proves %s', async (_, typed, times) => {
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw' });
  await phone.begin();
  const form = createRef<SenderFormHandle>();
  const submit = vi.fn();
  await renderScreen(
    () => (
      <GiftCardSenderDetailsForm
        ref={form}
        fullName="Salma Habib"
        email="salma@example.com"
        mobileNo={own}
        onSubmitPress={submit}
      />
    ),
    { store: phone.store },
  );
  await press(screen.getByRole('button', { name: 'Verify' }));
  await screen.findByTestId('txtCode1');
  await type('txtCode1', /\d{5}/.exec(sentMessages().at(-1)!.text)![0]);
  const letThrough = holdBack(() => true);
  await press(screen.getByTestId('btnIsSubmitButton'));
  await press(screen.getByTestId('btnChangeNumber'));
  await type('txtCollectorNumber', typed);
  letThrough();
  await pause(300);
  await act(async () => form.current!.onSubmitPress());
  await pause(100);
  expect(submit).toHaveBeenCalledTimes(times);
});
