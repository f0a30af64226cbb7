import { expect, it, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { ConceptUtils } from './ConceptUtils';

it("names concepts in the shopper's language", () => {
  vi.spyOn(I18nService, 'locale', 'get').mockReturnValue('ar');
  expect(ConceptUtils.getLocalizedConceptName()).toBe('زينتو');
  expect(['TILLO', 'Unheard Of'].map(ConceptUtils.getConceptName)).toEqual(['تيلو', 'Unheard Of']);
});

it('knows the logos of the concepts, and keeps the address of any other brand', () => {
  expect(ConceptUtils.getConceptLogo('TILLO', 'https://x.example/old.svg')).toMatch(/\/concepts\/.*tillo/);
  expect(ConceptUtils.getConceptLogo('Other', 'https://x.example/other.svg')).toBe(
    'https://x.example/other.svg',
  );
  expect(ConceptUtils.getConceptLogo('Other')).toBe('');
});
