import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';

interface Props {
  text?: string;
  testID: string;
}

/** Names the shopper's address that a store is near to. */
export function AddressLabel({ text, testID }: Props) {
  const isTokenDesign = useTokenDesign();
  if (!text) return null;
  return (
    <Text type="small" textType="bold" style={{ color: theme.colors.addressColor }} testID={testID}>
      {isTokenDesign ? text.toUpperCase() : text}
    </Text>
  );
}
