import type { ReactNode, Ref } from 'react';
import type { NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { FieldsPage } from '@/platform/AboveKeyboard';
import type { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';

interface Props extends Pick<NavToolbarProps, 'title' | 'renderRight'> {
  children: ReactNode;
  /** The first page of its tab has no way back. */
  isFirst?: boolean;
  /** Background colour, if it isn't the usual one. */
  ground?: string;
  ref?: Ref<ScrollView>;
  testID?: string;
}

/** A page of the account: a toolbar, and cards below each other. */
export const AccountPage = ({ children, ground, ref, testID, ...page }: Props) => (
  <ToolbarPage {...page} isGrey>
    <FieldsPage
      ref={ref}
      style={{ backgroundColor: ground }}
      contentContainerStyle={styles.content}
      testID={testID}
    >
      {children}
    </FieldsPage>
  </ToolbarPage>
);

const styles = createStyles(({ layout }) => ({
  content: { flexGrow: 1, gap: 16, paddingVertical: layout.screenPadding },
}));
