import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { NavigationNode } from '@/navigation/NavigationNode';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { renderScreen } from '@/testing/render';
import { NavigationRows } from './NavigationRows';

test('brands are shown by their logos, other entries by their names', async () => {
  const ids = ['shop-dept-brands-razzel', 'pwTillo', 'pwhome'];
  const nodes = ids.map((nodeId) => new NavigationNode({ nodeId, title: nodeId, navigationData: '/x' }));
  await renderScreen(() => <NavigationRows nodes={nodes} navigation={useAppNavigation()} />);
  expect(ids.filter((id) => screen.queryByText(id))).toEqual(['pwhome']);
  expect(ids.filter((id) => screen.queryByLabelText(id)?.querySelector('img, [style*=image]'))).toEqual(
    ids.slice(0, 2),
  );
});
