import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  searchKey: string;
  onShowAllPress: () => void;
}

/** What was searched for in vain, and the way back to all stores. */
export function NoStoreFound({ searchKey, onShowAllPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.view} testID="noStoreFound">
      <Picture source={Images.inStoreEmpty} resizeMode="contain" style={styles.picture} />
      {searchKey === '' ? (
        <Text type="small">{t('checkOut:searchStore')}</Text>
      ) : (
        <>
          <Text style={styles.text}>{t('checkOut:noStoreFoundInSearch')}</Text>
          <Text textType="bold" style={styles.text}>{`"${searchKey}"`}</Text>
          <Button
            type="link"
            size="small"
            title={t('checkOut:viewFullStore')}
            onPress={onShowAllPress}
            testIdButton="btnAllStores"
          />
        </>
      )}
    </View>
  );
}

const styles = createStyles(() => ({
  view: { alignItems: 'center', padding: 32, gap: 8 },
  picture: { width: 160, height: 120, marginBottom: 8 },
  text: { textAlign: 'center' },
}));
