import { View } from 'react-native';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';

/** Fills the app with the reason why it may not start. The shopper can't continue from here. */
export function ClosedShop({ text }: { text: string }) {
  const isTokenDesign = useTokenDesign();
  const backgroundColor = isTokenDesign ? designTokenUtils.getBackgroundColor('default') : undefined;
  return (
    <>
      <StatusBarColor barColor={backgroundColor} />
      <View style={{ flex: 1, backgroundColor }}>
        <NavToolbar logo containerStyle={{ backgroundColor }} />
        <ErrorRetryView text={text} />
      </View>
    </>
  );
}
