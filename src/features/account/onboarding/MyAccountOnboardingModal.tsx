/*
 * Shows the account tour one page at a time, with a button to go on and, before the last page, a
 * link to skip. The pages come from `onboardingPages` and depend on the login and the tier; this
 * component keeps only the position. It never hides itself: both buttons and the pop-up call
 * `onClose`, and the parent then has to clear `isVisible`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { PopUp } from '@/components/modal/PopUp';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { onboardingPages } from './onboardingPages';

interface Props {
  isVisible: boolean;
  isLoggedIn: boolean;
  /**
   * Missing or empty means no membership, and the member page is left out.
   */
  tierStatus?: string;
  onClose: () => void;
}

/** Pages that explain the account, shown over any screen. */
export function MyAccountOnboardingModal({ isVisible, isLoggedIn, tierStatus, onClose }: Props) {
  const { t } = useTranslation();
  // Counts from 0. The hooks have to stay above the early return, since React needs the same hooks
  // in the same order at each render.
  const [at, setAt] = useState(0);
  if (!isVisible) return null;
  const pages = onboardingPages(isLoggedIn, tierStatus);
  // The list can shrink while the tour is open: a guest on the third of 3 pages who signs in
  // without a tier has 2 pages left. Index 2 then becomes 1; without the limit there would be no
  // page to take apart.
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
      </View>
    </PopUp>
  );
}

const styles = createStyles(({ colors }) => ({
  ground: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: colors.overlayGray },
  card: { padding: 24, gap: 16, alignItems: 'center', borderRadius: 20, backgroundColor: colors.white },
  picture: { width: 180, height: 180 },
  centred: { textAlign: 'center' },
  text: { textAlign: 'center', color: colors.gray },
  button: { alignSelf: 'stretch' },
}));
