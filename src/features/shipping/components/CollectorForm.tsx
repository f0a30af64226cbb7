import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { FormProps } from '@/components/form/FormProps';
import { ClickCollectContactForm } from '@/features/storeLocator/components/ClickCollectContactForm';
import type { Collector } from '@/features/storeLocator/models/Collector';

export interface CollectorFormHandle {
  /** Returns the person who collects, or shows the missing fields. */
  submit: () => Promise<Collector | undefined>;
  values: () => Collector | undefined;
}

interface Props {
  ref: Ref<CollectorFormHandle>;
  /** First values of the form. */
  collector?: Collector;
  /** Above the form, where nothing is collected. */
  title?: string;
  heading?: ReactNode;
  onValidChange?: (isValid: boolean) => void;
}

/** The contact form without a button: the step submits it. */
export function CollectorForm({ ref, collector, title, heading, onValidChange }: Props) {
  const form = useRef<FormProps<Collector>>(undefined);
  const submittedCollector = useRef<Collector>(undefined);
  useImperativeHandle(ref, () => ({
    async submit() {
      submittedCollector.current = undefined;
      await form.current?.handleSubmit();
      return submittedCollector.current;
    },
    values: () => form.current?.values,
  }));
  return (
    <ClickCollectContactForm
      title={title}
      heading={heading}
      collector={collector}
      onValueChange={(next) => {
        form.current = next;
        onValidChange?.(next.isValid);
      }}
      onSubmitPress={(values) => {
        submittedCollector.current = values;
      }}
    />
  );
}
