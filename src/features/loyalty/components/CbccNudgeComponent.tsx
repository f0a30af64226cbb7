import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { displayAmount } from '@/utils/money';
import { useMembership } from '../hooks/useMembership';

interface Props {
  /** Points that paying with the card would add; with one or none the text is about the card in general. */
  cbccOvantiPoints?: number;
  /** Page that the shopper comes from, for the reports of the card's page. */
  isFrom: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Advertises the bank's card. Card holders only see the points that it adds. */
export function CbccNudgeComponent({ cbccOvantiPoints = 0, isFrom, containerStyle }: Props) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { loyalty } = useMembership();
  const hasPoints = cbccOvantiPoints > 1;
  if (!ConfigHelper.isNordanCobrandCardEnabled() || (loyalty?.isCBCCUser && !hasPoints)) return null;
  return (
    <View style={[styles.banner, !hasPoints && styles.tighter, containerStyle]} testID="cardNudge">
      <Picture source={ConfigHelper.getCbccNudgeBackgroundImage()} style={styles.ground} />
      <View style={styles.shade} />
      <View style={styles.words}>
        <Text style={styles.ink}>
          {t(hasPoints ? 'myAccount:earn' : 'myAccount:get')}
          <Text textType="bold" style={styles.gold}>
            {hasPoints
              ? t('myAccount:extraOvanti', {
                  count: cbccOvantiPoints,
                  ovantis: displayAmount(cbccOvantiPoints),
                })
              : t('myAccount:valueBack')}
          </Text>
          {t('myAccount:useCreditCard')}
        </Text>
        {!hasPoints && (
          <Touchable
            hitSlop={10}
            onPress={() => navigate('cbccLandingScreen', { isFrom })}
            style={styles.button}
            testID="btnKnowMore"
          >
            <LinearGradient colors={theme.colors.goldGradient} towards="end" style={styles.gradient}>
              <Text type="small" textType="bold" style={styles.dark}>
                {t('myAccount:knowMoreText')}
              </Text>
            </LinearGradient>
          </Touchable>
        )}
      </View>
      <View>
        <Picture source={ConfigHelper.getCbccCardUrl()} resizeMode="contain" style={styles.card} />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: layout.screenPadding,
    paddingHorizontal: 16,
    paddingVertical: 16,
    borderRadius: 12,
    overflow: 'hidden',
  },
  tighter: { paddingVertical: 12 },
  ground: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  shade: { position: 'absolute', inset: 0, opacity: 0.82, backgroundColor: colors.jaguar },
  words: { flex: 1, gap: 8 },
  ink: { color: colors.white },
  gold: { color: colors.goldenYellow1 },
  dark: { color: colors.jaguar, textAlign: 'center' },
  button: { alignSelf: 'flex-start' },
  gradient: {
    minWidth: 112,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 6,
  },
  card: { width: 114, height: 72 },
}));
