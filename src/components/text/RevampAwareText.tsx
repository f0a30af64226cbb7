import { useTokenLook } from '../base/useTokenLook';
import { Text, type TextProps } from './Text';
import TokenText from './TokenText';

/** Draws itself in the new look as soon as that is rolled out to the shopper. */
export default function RevampAwareText({
  type = 'regular',
  textType = 'normal',
  viewClassName = '',
  children,
  ...others
}: TextProps) {
  const isTokenLook = useTokenLook();
  if (children === undefined || children === null || children === '') return null;
  if (isTokenLook) return <TokenText {...others}>{children}</TokenText>;
  return (
    <Text type={type} textType={textType} viewClassName={viewClassName} {...others}>
      {children}
    </Text>
  );
}
