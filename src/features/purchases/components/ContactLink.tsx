/*
 * Draws a link that leads to the ways of contact. What the tap does depends on the contact page at
 * that moment: with at least one contact a sheet lists them, otherwise the form for writing to us
 * opens. A row in the sheet opens the link that belongs to it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { NavigationRow } from '@/components/list/NavigationRow';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { CmsPageService } from '@/features/content/services/CmsPageService';
import { getMediaUrl } from '@/features/content/transform/contentImage';
import { openAnyLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  testID: string;
}

/** Shows the ways to reach us that editors have written. Without them it opens the form for writing to us. */
export function ContactLink({ title, testID }: Props) {
  const navigation = useAppNavigation();
  // Undefined as long as no page is there, so a tap before it arrives goes to the form, just as
  // with an empty list of contacts. The sheet uses the link's own title when the page has no
  // heading. Rows are keyed by name, so names should differ within a page.
  const page = useOptionalData(CmsPageService.getContactPage);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button
        type="link"
        size="small"
        title={title}
        containerStyle={styles.link}
        onPress={() => (page?.contacts.length ? setOpen(true) : navigation.navigate('writeToUs'))}
        testIdButton={testID}
      />
      <TitledSheet isVisible={isOpen} title={page?.heading || title} onClose={close} testID="contactSheet">
        <View>
          {page?.contacts.map(({ name, headline, description, url, image }) => (
            <NavigationRow
              key={name}
              title={name}
              description={[headline, description].filter(Boolean).join('\n')}
              picture={getMediaUrl(image)}
              onPress={() => {
                // Closes first, so that the sheet does not stay open over what the link opens.
                close();
                openAnyLink(url, navigation);
              }}
              containerButtonStyle={styles.row}
              prefixTestId="contact_"
            />
          ))}
        </View>
      </TitledSheet>
    </>
  );
}

const styles = createStyles(() => ({
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  row: { paddingHorizontal: 0 },
}));
