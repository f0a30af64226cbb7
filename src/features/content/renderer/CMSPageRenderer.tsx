import { useMemo } from 'react';
import { ContentPage, type PageProps } from './ContentPage';
import { PageRowView } from './PageRowView';
import { pageRows } from './pageRows';

interface Props extends PageProps {
  slotOrder: readonly string[];
}

/** A content page inside another screen's scroll view. `ContentPageList` is for pages that fill the screen. */
export function CMSPageRenderer({ componentData, slotOrder, facts }: Props) {
  const rows = useMemo(() => pageRows(componentData, slotOrder), [componentData, slotOrder]);
  return (
    <ContentPage componentData={componentData} facts={facts}>
      {rows.map((row) => (
        <PageRowView key={row.key} row={row} />
      ))}
    </ContentPage>
  );
}
