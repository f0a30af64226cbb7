import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationService } from '@/navigation/NavigationService';
import { openExternalUrl } from '@/navigation/otherApps';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** The pages' own signs are simple enough to be drawn. */
function Sign({ name, color }: { name: string; color: string }) {
  if (name === 'directions') return <FontIcon name="marker" size={20} color={theme.colors.jaguar} />;
  if (name === 'instagram') {
    return (
      <View style={[styles.camera, { borderColor: color }]}>
        <View style={[styles.lens, { borderColor: color }]} />
      </View>
    );
  }
  return (
    <Text textType="bold" style={[styles.letter, { color }]}>
      {name === 'facebook' ? 'f' : 'X'}
    </Text>
  );
}

/** Links to the brand's pages and stores. */
export function SocialLinks() {
  const { t } = useTranslation();
  const links = ConfigHelper.getSocialUrl(theme).filter(
    ({ display, type }) => display || type === 'location',
  );
  if (!ConfigHelper.isSocialLinksEnabled || links.length === 0) return null;
  return (
    <View style={styles.section} testID="socialLinks">
      <Text textType="bold" role="heading">
        {t('discovery:stayClose')}
      </Text>
      <View style={styles.row}>
        {links.map(({ name, type, url, color, backgroundColor }) => (
          <Touchable
            key={name}
            role="link"
            onPress={() =>
              type === 'location'
                ? NavigationService.navigationToScreen('storeLocation')
                : openExternalUrl(url)
            }
            aria-label={type === 'location' ? t('discovery:ourStores') : name}
            style={[styles.link, { backgroundColor: backgroundColor || theme.colors.whiteSmoke }]}
          >
            <Sign name={name} color={color || theme.colors.jaguar} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  section: {
    alignItems: 'center',
    gap: 14,
    marginTop: 32,
    marginHorizontal: layout.screenPadding,
    paddingTop: 24,
    borderTopWidth: 1,
    borderTopColor: colors.whiteSmokeDarker,
  },
  row: { flexDirection: 'row', gap: 16 },
  link: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 20, lineHeight: 24 },
  camera: {
    width: 20,
    height: 20,
    borderRadius: 6,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lens: { width: 8, height: 8, borderRadius: 4, borderWidth: 2 },
}));
