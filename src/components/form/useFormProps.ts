import { useEffect, useRef, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useLatest } from '../base/useLatest';
import { looksSame } from '../base/withLatestHandlers';
import { createForm, type FormOptions } from './createForm';
import type { FormProps } from './FormProps';

/**
 * A form for the controls of this folder:
 *
 *     const form = useFormProps({ initialValues, validate: FormUtils.validate(schema), onSubmit });
 *     <EmailField formProps={form} name="email" />
 *     <FormButton formProps={form} title={t('common:update')} />
 */
export function useFormProps<Values extends FieldValues>(options: FormOptions<Values>): FormProps<Values> {
  const latest = useLatest(options);
  const [form] = useState(() => createForm(latest));
  useEffect(() => form.start(), [form]);

  const { initialValues } = options;
  const lastInitialValues = useRef(initialValues);
  useEffect(() => {
    if (looksSame(lastInitialValues.current, initialValues)) return;
    lastInitialValues.current = initialValues;
    form.fillIn(initialValues);
  }, [form, initialValues]);

  return form.formProps;
}
