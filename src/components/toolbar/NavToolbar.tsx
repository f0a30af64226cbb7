import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { Button, type ButtonProps } from '../button/Button';
import { Text } from '../text/Text';
import TokenText from '../text/TokenText';
import { inFrame } from '../text/textDesign';
import { tokenTitle } from '../text/tokenTitle';
import { BackArrow, type BackArrowProps } from './BackArrow';
import { barDesign } from './barDesign';
import { ConceptLogo } from './ConceptLogo';

/** Least width of both sides of a centred title. */
const SIDE = 56;

export interface NavToolbarProps extends Partial<Pick<BackArrowProps, 'onBackPress' | 'displayCrossForAll'>> {
  title?: string;
  /** The shop's logo, or another picture, in place of the title. */
  logo?: boolean | PictureSource;
  displayBackArrow?: boolean;
  /** A word in place of the back arrow on iOS. */
  wordOnIOS?: string;
  /** A link at the end of the bar. */
  link?: false | Pick<ButtonProps, 'title' | 'onPress' | 'testIdButton' | 'testIdTitle'>;
  /** Gets the colour that can be read on the bar. */
  renderRight?: ReactNode | ((ink: string) => ReactNode);

  /** Centred on iOS and at the start on Android, unless set. */
  isTitleCentered?: boolean;
  /** Number of products in a listing, shown beside its title. */
  totalHits?: number;
  hideDivider?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testIdTitle?: string;
  testIdButton?: string;
}

/** The bar at the top of a screen: back button, title or logo, and further buttons. */
export function NavToolbar({
  title = '',
  logo = false,
  displayBackArrow = false,
  wordOnIOS,
  onBackPress: customBack,
  displayCrossForAll = false,
  link,
  renderRight,
  isTitleCentered = PlatformUtils.isIOS(),
  totalHits,
  hideDivider = false,
  containerStyle,
  testIdTitle = 'txtToolbarTitle',
  testIdButton,
}: NavToolbarProps) {
  const navigation = useContext(NavigationContext);
  const onBackPress = customBack ?? (() => navigation?.goBack());
  const isTokenDesign = useTokenDesign();
  // Wide buttons push the title aside.
  const [endWidth, setEndWidth] = useState(0);
  const { ground, ink, quiet } = barDesign();

  const Title = isTokenDesign ? TokenText : Text;
  const isBesideArrow = (displayBackArrow || displayCrossForAll) && !isTitleCentered;
  const side = isTitleCentered && styles.side;

  const heading = { role: 'heading', 'aria-level': 1, testID: testIdTitle } as const;
  const hasHits = totalHits !== undefined;
  const words = (
    <Title
      {...(!hasHits && heading)}
      numberOfLines={2}
      {...inFrame}
      type="large"
      textType="bold"
      style={[
        isTokenDesign && tokenTitle('m'),
        { color: ink, textAlign: isTitleCentered ? 'center' : 'left' },
        hasHits && styles.counted,
      ]}
    >
      {title}
    </Title>
  );

  return (
    <View style={{ backgroundColor: ground }}>
      <View style={[styles.bar, containerStyle]}>
        <View style={[styles.lead, side]}>
          {wordOnIOS && PlatformUtils.isIOS() ? (
            <Button
              type="link"
              title={wordOnIOS}
              titleStyle={[styles.wayBack, { color: ink }]}
              containerStyle={{ paddingHorizontal: 0 }}
              numberOfLines={1}
              {...inFrame}
              onPress={onBackPress}
              testIdButton={testIdButton ?? 'btnClose'}
              testIdTitle="txtClose"
            />
          ) : (
            (displayBackArrow || displayCrossForAll) && (
              <BackArrow
                onBackPress={onBackPress}
                displayCrossForAll={displayCrossForAll}
                testID={testIdButton}
                color={ink}
              />
            )
          )}
        </View>
        <View style={[isTitleCentered ? styles.middle : styles.start, isBesideArrow && styles.besideArrow]}>
          {logo === true && <ConceptLogo />}
          {logo && logo !== true && <Picture source={logo} resizeMode="contain" />}
          {!logo && !hasHits && words}
          {!logo && hasHits && (
            <View {...heading} style={styles.title}>
              {words}
              <Text
                {...inFrame}
                style={[styles.hits, { color: quiet }]}
                testID="txtProductCount"
              >{`(${totalHits})`}</Text>
            </View>
          )}
        </View>
        <View style={[styles.end, side, isTitleCentered && { minWidth: Math.max(SIDE, endWidth) }]}>
          <View style={styles.buttons} onLayout={({ nativeEvent }) => setEndWidth(nativeEvent.layout.width)}>
            {link && <Button type="link" {...inFrame} titleStyle={{ color: ink }} {...link} />}
            {typeof renderRight === 'function' ? renderRight(ink) : renderRight}
          </View>
        </View>
      </View>
      {!hideDivider && <View style={[styles.line, isTokenDesign && styles.tokenLine]} />}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => {
  const { getBorderColor, getCoreToken } = designTokenUtils;
  // Keeps the bar's height equal on all screens, in spite of the links' padding.
  const inBar = { marginVertical: -4 };
  return {
    bar: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: PlatformUtils.isIOS() ? 44 : 62,
      paddingVertical: getCoreToken('spacing', '1_5x'),
      paddingHorizontal: layout.screenPadding,
    },
    line: { height: 1, backgroundColor: colors.lightGray },
    tokenLine: { backgroundColor: getBorderColor('default') },
    wayBack: { fontWeight: '600' },
    // The back button is wider than its arrow, and the title must not cover it.
    lead: { zIndex: 1, ...inBar },
    // Both sides have the same width, which keeps the title centred.
    side: { flex: 1, minWidth: SIDE, alignItems: 'flex-start' },
    middle: { flexShrink: 1, alignItems: 'center' },
    start: { flex: 1, alignItems: 'flex-start' },
    besideArrow: { paddingStart: 16 },
    title: { flexDirection: 'row', alignItems: 'baseline', maxWidth: '100%', paddingEnd: 12 },
    // A long title shrinks, so that the number of products stays visible.
    counted: { flexShrink: 1 },
    end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', ...inBar },
    buttons: { flexDirection: 'row', alignItems: 'center', paddingStart: 8 },
    hits: { fontSize: 14, marginStart: 4 },
  };
});
