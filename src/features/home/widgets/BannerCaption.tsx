import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import type { BannerTemplate, BannerTemplateLabels } from '../models/BannerTemplate';
import { usePage } from '../renderer/PageContext';

const lines = (text: string): string => text.replace(/<m?br>/g, '\n').replace(/<dbr>/g, ' ');

const look = ({ templateTextColor, fontSize }: BannerTemplateLabels) => ({
  ...(templateTextColor && { color: templateTextColor }),
  ...(Number(fontSize) > 0 && { fontSize: Number(fontSize) }),
});

/** The words of a banner's template. Over a picture they stand where its scene leaves room. */
export function BannerCaption({ template, isOver }: { template: BannerTemplate; isOver?: boolean }) {
  const { openLink } = usePage();
  const { templateHeading, templateSubHeading, templateCTAs } = template;
  return (
    <View style={isOver ? styles.over : styles.below}>
      {templateHeading.templateText !== '' && (
        <Text textType="bold" style={look(templateHeading)}>
          {lines(templateHeading.templateText)}
        </Text>
      )}
      {templateSubHeading.templateText !== '' && (
        <Text type="small" style={look(templateSubHeading)}>
          {lines(templateSubHeading.templateText)}
        </Text>
      )}
      {templateCTAs.map((button) => (
        <Touchable
          key={button.templateText}
          onPress={() => openLink(button.templateCTALandingURL)}
          style={[styles.button, { backgroundColor: button.templateCTABackgroundColor || 'white' }]}
        >
          <Text type="small" textType="bold" style={{ color: button.templateTextColor || 'black' }}>
            {button.templateText}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(() => ({
  over: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 16,
    width: '36%',
    justifyContent: 'center',
    alignItems: 'flex-start',
    gap: 6,
    // The picture below takes all presses but those of the buttons.
    pointerEvents: 'box-none',
  },
  below: { paddingTop: 10, gap: 2 },
  button: { marginTop: 8, borderRadius: 18, paddingHorizontal: 18, paddingVertical: 8 },
}));
