import type { ReactNode } from 'react';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  children: ReactNode;
  testID?: string;
}

/** A page with details about a product, opened from the product's page. */
export function InfoPage({ title, children, testID }: Props) {
  return (
    <ToolbarPage title={title}>
      <ScrollView contentContainerStyle={styles.content} testID={testID}>
        {children}
      </ScrollView>
    </ToolbarPage>
  );
}

const styles = createStyles(({ layout }) => ({
  content: { gap: 20, padding: layout.screenPadding },
}));
