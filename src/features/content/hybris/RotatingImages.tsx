import { lazySlot } from '../personal/lazySlot';
import type { WidgetProps } from '../renderer/Widget';
import { RotatingBannerCarousel } from '../widgets/RotatingBannerCarousel';

const AddressBanner = lazySlot(({ AddressBanner }) => AddressBanner);

/** The large banners, followed by the banner about national addresses. */
export const RotatingImages = (props: WidgetProps) => (
  <>
    <RotatingBannerCarousel {...props} />
    <AddressBanner />
  </>
);
