import { StyleSheet } from 'react-native';
import { PictureNote } from '@/components/text/PictureNote';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import { benefits } from '../benefits';
import { TitledCard } from './TitledCard';

/** List of the programme's benefits. */
export function LoyaltyBenefits() {
  const { t } = useTranslation();
  return (
    <TitledCard title={t('myAccount:whySignUpOvanti')}>
      {benefits().map(({ icon, title, text }) => (
        <PictureNote
          key={icon}
          picture={Images[icon]}
          title={t(title)}
          message={t(text)}
          style={styles.benefit}
        />
      ))}
    </TitledCard>
  );
}

const styles = StyleSheet.create({ benefit: { alignItems: 'flex-start' } });
