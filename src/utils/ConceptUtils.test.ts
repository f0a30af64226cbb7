/*
 * Checks that concept names and logos are found in any letter case, and that unknown brands keep
 * what they came with.
 */
import { expect, it, vi } from 'vitest';
import { textLanguage } from '@/i18n/textLanguage';
import { ConceptUtils } from './ConceptUtils';

it("names concepts in the shopper's language", () => {
  vi.spyOn(textLanguage, 'current').mockReturnValue('ar');
  expect(ConceptUtils.getLocalizedConceptName()).toBe('زينتو');
  // Passing the method to map detaches it from ConceptUtils, so it must work without "this".
  expect(['TILLO', 'Unheard Of'].map(ConceptUtils.getConceptName)).toEqual(['تيلو', 'Unheard Of']);
});

it('has the logos of the concepts, and keeps the logo address of any other brand', () => {
  expect(ConceptUtils.getConceptLogo('TILLO', 'https://x.example/old.svg')).toMatch(/\/concepts\/.*tillo/);
  expect(ConceptUtils.getConceptLogo('Other', 'https://x.example/other.svg')).toBe(
    'https://x.example/other.svg',
  );
  // Without an address the result is an empty text, not undefined.
  expect(ConceptUtils.getConceptLogo('Other')).toBe('');
});
