/*
 * Draws the logo with high priority in a box of fixed size. The whole image is fitted into the box
 * without cropping, and the layout doesn't move when the image arrives.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** The concept's logo, as the host app shows it before. */
export const LaunchPicture = () => (
  <Picture
    source={Images.splashScreenImage}
    resizeMode="contain"
    priority="high"
    aria-label={ConfigHelper.getConceptName()}
    style={styles.picture}
    testID="iLogo"
  />
);

const styles = createStyles(() => ({
  picture: { width: 220, height: 200 },
}));
