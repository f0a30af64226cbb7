import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { useFormProps } from '../useFormProps';
import { DateOfBirthFields } from './DateOfBirthFields';

function Birthday() {
  const form = useFormProps({
    initialValues: { dateOfBirthDay: '10', dateOfBirthMonth: '02' },
    onSubmit: () => {},
  });
  return <DateOfBirthFields formProps={form} />;
}

test('a birthday in February offers the days of February from the start', async () => {
  await renderScreen(Birthday);
  await act(async () => void fireEvent.click(screen.getByTestId('dateOfBirthDay')));
  expect(await screen.findAllByTestId(/^lbl\+./)).toHaveLength(29);
});
