import { useMemo } from 'react';
import { ContentPage, type PageProps } from './ContentPage';
import { PageRowView } from './PageRowView';
import { pageRows } from './pageRows';

/** How much of a page is drawn before the rest follows. */
export const FIRST_SLOTS = 5;

interface Props extends PageProps {
  slotOrder: readonly string[];
  showAllSlots?: boolean;
}

/** A content page inside another screen's scroll view. A screen of its own draws its rows in a list. */
export function CMSPageRenderer({ componentData, slotOrder, showAllSlots = true, facts }: Props) {
  const rows = useMemo(() => pageRows(componentData, slotOrder), [componentData, slotOrder]);
  return (
    <ContentPage componentData={componentData} facts={facts}>
      {(showAllSlots ? rows : rows.slice(0, FIRST_SLOTS)).map((row) => (
        <PageRowView key={row.key} row={row} />
      ))}
    </ContentPage>
  );
}
