import { Barcode } from '@/components/image/Barcode';
import { Image } from '@/components/image/Image';
import { LinearGradient } from '@/components/image/LinearGradient';
import { PulsatingHotspot } from '@/components/image/PulsatingHotspot';
import { ScaledImage } from '@/components/image/ScaledImage';
import { Picture } from '@/platform/Picture';
import { RemoteSvg } from '@/platform/RemoteSvg';
import { Images } from '@/theme/images/Images';
import { Row, StoryList } from '../Story';
import { colours, picture, press } from '../samples';

const size = { width: 100, height: 133 };
const gradient = { width: 100, height: 60, borderRadius: 8 };

export default () => (
  <StoryList
    stories={{
      'Image: there, on its way, failed': (
        <Row>
          <Image source={{ uri: picture(1, colours[0]) }} {...size} />
          <Image source={{ uri: '/never' }} {...size} />
          <Image uri="" {...size} />
        </Row>
      ),
      'contained in its height': (
        <Image uri={picture(2, colours[1], 60, 90)} height={90} width={200} resizeMode="contain" />
      ),
      Barcode: (
        <>
          <Barcode code="6299012345678901" />
          <Barcode code="6299012345678901" isOnCard />
        </>
      ),
      ScaledImage: (
        <>
          <ScaledImage uri={picture('banner', colours[3], 750, 300)} width={358} />
          <ScaledImage uri="" width={358} />
        </>
      ),
      RemoteSvg: <RemoteSvg uri={picture('svg', colours[4], 120, 80)} width={120} height={80} />,
      'LinearGradient, down and to the end': (
        <Row>
          <LinearGradient colors={colours.slice(0, 2)} style={gradient} />
          <LinearGradient colors={colours.slice(2)} towards="end" style={gradient} />
          <LinearGradient colors={['#FFFFFF', colours[3]]} towards="bottomEnd" style={gradient} />
        </Row>
      ),
      PulsatingHotspot: (
        <Row style={{ backgroundColor: '#7665A0', padding: 12 }}>
          <PulsatingHotspot aria-label="1" shouldPulsate onPress={press} />
          <PulsatingHotspot aria-label="2" onPress={press} />
          <PulsatingHotspot aria-label="3" isSelected shouldPulsate onPress={press} />
        </Row>
      ),
      'in one colour': (
        <Picture source={Images.shareButtonRevamp} tintColor="#C8102E" style={{ width: 32, height: 32 }} />
      ),
    }}
  />
);
