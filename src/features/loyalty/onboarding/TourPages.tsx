import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { PopUp } from '@/components/modal/PopUp';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';
import { useMembership } from '../hooks/useMembership';

interface TourPage {
  image: ImageName;
  title: TextKey;
  description: TextKey;
}

const orders: TourPage = {
  image: 'emptyState',
  title: 'myAccount:tourOrdersTitle',
  description: 'myAccount:tourOrdersText',
};
const addresses: TourPage = {
  image: 'noAddresses',
  title: 'myAccount:tourAddressesTitle',
  description: 'myAccount:tourAddressesText',
};
const signIn: TourPage = {
  image: 'ovantiNewLogo',
  title: 'myAccount:tourSignInTitle',
  description: 'myAccount:tourSignInText',
};
const membership: TourPage = {
  image: 'ovantiNewLogo',
  title: 'myAccount:tourMemberTitle',
  description: 'myAccount:tourMemberText',
};

/** Pages about the account, over any screen: guests learn why to have one, members where their points are. */
export function TourPages({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { isSignedIn, loyalty, isKnown } = useMembership();
  const [at, setAt] = useState(0);
  const isTall = useWindowDimensions().height >= 700;
  if (!isKnown) return null;
  const memberPages = loyalty?.tierStatus ? [membership, orders, addresses] : [orders, addresses];
  const pages = isSignedIn ? memberPages : [orders, addresses, signIn];
  const { image, title, description } = pages[Math.min(at, pages.length - 1)];
  const isLast = at >= pages.length - 1;
  return (
    <PopUp visible onClose={onClose} testID="accountOnboarding">
      <View style={styles.ground}>
        <View style={styles.card}>
          <Text type="small" isQuiet>
            {`${at + 1} / ${pages.length}`}
          </Text>
          <Picture source={Images[image]} resizeMode="contain" style={styles.picture} />
          <Text role="heading" type="extraLarge" textType="bold" style={styles.centred}>
            {t(title)}
          </Text>
          <Text style={styles.text}>{t(description)}</Text>
          <Button
            title={t(isLast ? 'myAccount:tourEnd' : 'onBoarding:next')}
            textType="bold"
            onPress={() => (isLast ? onClose() : setAt(at + 1))}
            containerStyle={styles.button}
            testIdButton="btnNextPage"
          />
          {!isLast && (
            <Button
              type="link"
              size="small"
              title={t('common:skip')}
              onPress={onClose}
              testIdButton="btnSkipPages"
            />
          )}
        </View>
        {isTall && <View style={styles.pointer} />}
      </View>
    </PopUp>
  );
}

const styles = createStyles(({ colors }) => ({
  // Room for the tabs, at which the card points.
  ground: {
    flex: 1,
    justifyContent: 'flex-end',
    padding: 20,
    paddingBottom: 60,
    backgroundColor: colors.overlayGray,
  },
  card: { padding: 24, gap: 16, alignItems: 'center', borderRadius: 20, backgroundColor: colors.white },
  picture: { width: 180, height: 180 },
  centred: { textAlign: 'center' },
  text: { textAlign: 'center', color: colors.gray },
  button: { alignSelf: 'stretch' },
  pointer: {
    alignSelf: 'flex-end',
    marginEnd: 14,
    borderWidth: 7,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: colors.white,
  },
}));
