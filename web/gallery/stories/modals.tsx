import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { ModalView } from '@/components/modal/ModalView';
import { Popover } from '@/components/modal/Popover';
import { PullUpSheet } from '@/components/modal/PullUpSheet';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ToastHost } from '@/components/notice/ToastHost';
import { ToastQueue } from '@/components/notice/ToastQueue';
import { Text } from '@/components/text/Text';
import { Row, StoryList } from '../Story';
import { press, say } from '../samples';

const title = say('Remove this item?', 'إزالة هذا المنتج؟');
const description = say('It stays in your favourites.', 'سيبقى في مفضلتك.');

const openers = {
  success: () => AlertHelper.success({ title: say('Saved', 'تم الحفظ'), message: description }),
  error: () => AlertHelper.error({ title: '', message: say('Your card was refused', 'رُفضت بطاقتك') }),
  toast: () => ToastQueue.show(say('Updates are off', 'التحديثات متوقفة')),
  alert: () =>
    AlertHelper.showAlert(
      title,
      description,
      { text: say('Remove', 'إزالة') },
      { text: say('Keep', 'إبقاء') },
    ),
};

/** Each modal opens by its button, or directly by `open=` in the address. */
export default function Modals() {
  const [open, setOpen] = useState(new URLSearchParams(location.search).get('open') ?? '');
  const anchor = useRef<View>(null);
  const close = () => setOpen('');
  return (
    <>
      <StoryList
        stories={{
          notices: (
            <Row>
              {Object.entries(openers).map(([name, show]) => (
                <Button key={name} testIdButton={name} size="small" title={name} onPress={show} />
              ))}
            </Row>
          ),
          modals: (
            <Row>
              {['ModalView', 'BottomSheet', 'Popover'].map((name) => (
                <Button
                  key={name}
                  type="ghost"
                  size="small"
                  testIdButton={name}
                  title={name}
                  onPress={() => setOpen(name)}
                />
              ))}
            </Row>
          ),
          'Popover, Tooltip': (
            <Row>
              <View ref={anchor} style={{ alignSelf: 'flex-start' }}>
                <Text>{say('Pointed at', 'المشار إليه')}</Text>
              </View>
            </Row>
          ),
        }}
      />
      <View style={{ height: 420, marginTop: 12, backgroundColor: '#E6ECF2', overflow: 'hidden' }}>
        <PullUpSheet
          snapPoints={[90, 200, 380]}
          renderContent={() => (
            <View style={{ padding: 16 }}>
              <Text textType="bold">{say('12 stores near you', '12 متجرًا بالقرب منك')}</Text>
            </View>
          )}
        />
      </View>
      <ModalView visible={open === 'ModalView'} onClose={close}>
        <View style={{ backgroundColor: '#FFF', padding: 24, borderRadius: 8 }}>
          <Text>{description}</Text>
          <Button title={say('Tell me', 'أخبرني')} onPress={openers.success} testIdButton="inside" />
        </View>
      </ModalView>
      <BottomSheetModal
        isModalVisible={open === 'BottomSheet'}
        onCloseModal={close}
        content={
          <View style={{ padding: 16, gap: 12 }}>
            <Text textType="bold">{title}</Text>
            <Button title={say('Remove', 'إزالة')} onPress={press} />
          </View>
        }
      />
      <Popover isVisible={open === 'Popover'} from={anchor} onRequestClose={close}>
        <Text>{description}</Text>
      </Popover>
      <Popover isVisible={open === 'Tooltip'} mode="tooltip" from={anchor}>
        <Text>{description}</Text>
      </Popover>
      <ToastHost />
    </>
  );
}
