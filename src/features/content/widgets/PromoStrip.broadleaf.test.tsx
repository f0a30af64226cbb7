import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { readModel } from '@/models/model';
import { renderScreen } from '@/testing/render';
import { Department } from '../models/Department';
import { PageContext } from '../renderer/PageContext';
import type { DeliveredWidget } from '../transform/DeliveredContent';
import { departmentsFrom } from '../transform/departmentList';
import { PromoStrip } from './PromoStrip';

const everybody = { siteId: 'zentokw', segments: [], isSegmented: true };
const openLink = vi.fn();

function draw(monetatePromoStripBanner: DeliveredWidget['monetatePromoStripBanner']) {
  const answer = { content: { items: [{ name: 'Women', dynamicWidget: { monetatePromoStripBanner } }] } };
  const [{ dynamicWidget }] = readModel(Department, departmentsFrom(answer, everybody)).buttons;
  return renderScreen(() => (
    <PageContext value={{ openLink }}>
      <PromoStrip
        content={dynamicWidget.monetatePromoStrip!}
        place={{ kind: 'single', slot: 0, index: 0, row: 0 }}
      />
    </PageContext>
  ));
}

test('a department’s promotion strip opens the link of its banner', async () => {
  const words = { stripPrimaryText: { text: 'New' }, stripSecondaryText: { text: 'every week' } };
  await draw({ ...words, monetateBanner: [{ urlLinkList: ['/c/new'] }] });
  fireEvent.click(screen.getByRole('button', { name: 'New every week' }));
  expect(openLink).toHaveBeenCalledWith('/c/new');
});

test('a promotion strip without text and picture is not shown', async () => {
  await draw({ monetateBanner: [{ urlLinkList: ['/c/new'] }] });
  expect(screen.queryByTestId('promoStrip')).toBeNull();
});
