import type { ComponentType } from 'react';
import { Logger } from '@/utils/Logger';
import { WidgetBoundary } from './WidgetBoundary';

/** A part of a page, and when it belongs there. */
export interface SectionRow<Facts extends object> {
  name: string;
  isDue?: (facts: Facts) => boolean;
  Section: ComponentType<Facts>;
}

function isDue<Facts extends object>({ name, isDue: rule }: SectionRow<Facts>, facts: Facts): boolean {
  try {
    return rule?.(facts) ?? true;
  } catch (error) {
    Logger.error(`The rule of section ${name} failed`, error);
    return false;
  }
}

interface Props<Facts extends object> {
  sections: readonly SectionRow<Facts>[];
  facts: Facts;
}

/** The sections of a page that apply, in their order. A failing section doesn't affect the others. */
export const SectionTable = <Facts extends object>({ sections, facts }: Props<Facts>) =>
  sections
    .filter((row) => isDue(row, facts))
    .map(({ name, Section }) => (
      <WidgetBoundary key={name} name={name}>
        <Section {...facts} />
      </WidgetBoundary>
    ));
