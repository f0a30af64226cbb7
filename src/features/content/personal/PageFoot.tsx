import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationTypes } from '@/features/experiments/vocabulary';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { usePage } from '../renderer/PageContext';
import { SocialLinks } from '../widgets/SocialLinks';
import { EngineRail } from './EngineRail';

function BlogLink() {
  const { t } = useTranslation();
  const { openLink } = usePage();
  if (!ConfigHelper.isBlogVisible() || !ConfigHelper.getBlogURL()) return null;
  return (
    <Touchable role="link" onPress={() => openLink('/blog')} style={styles.blog} testID="blog">
      <View style={styles.texts}>
        <Text textType="bold">{t('discovery:blogTitle')}</Text>
        <Text type="small">{t('discovery:blogText')}</Text>
      </View>
      <FontIcon name="chevron-onward" size={16} />
    </Touchable>
  );
}

/** The end of the page, below all content. */
export const PageFoot = () => (
  <>
    <EngineRail name={RecommendationTypes.YOU_MAY_ALSO_LIKE} />
    <BlogLink />
    <SocialLinks />
  </>
);

const styles = createStyles(({ colors, layout }) => ({
  blog: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 28,
    marginHorizontal: layout.screenPadding,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.whiteSmoke,
  },
  texts: { flex: 1, gap: 2 },
}));
