import { useTokenLook } from '@/components/base/useTokenLook';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';

interface Props {
  text?: string;
  testID: string;
}

/** Names the shopper's address that a store is near to. */
export function AddressLabel({ text, testID }: Props) {
  const isTokenLook = useTokenLook();
  if (!text) return null;
  return (
    <Text type="small" textType="bold" style={{ color: theme.colors.addressColor }} testID={testID}>
      {isTokenLook ? text.toUpperCase() : text}
    </Text>
  );
}
