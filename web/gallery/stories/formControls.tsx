import { useState } from 'react';
import { View } from 'react-native';
import { Checkbox } from '@/components/form/Checkbox';
import { FormField } from '@/components/form/FormField';
import { FormTextInput } from '@/components/form/FormTextInput';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { PriceSlider } from '@/components/form/PriceSlider';
import { RadioButton } from '@/components/form/RadioButton';
import { SearchBar } from '@/components/form/SearchBar';
import { SearchFace } from '@/components/form/SearchFace';
import { TextField } from '@/components/form/TextField';
import { ToggleSwitch } from '@/components/form/ToggleSwitch';
import { useFormProps } from '@/components/form/useFormProps';
import { I18nService } from '@/i18n/I18nService';
import { Row, StoryList } from '../Story';

const { t } = I18nService;
const sizes = ['XS', 'S', 'M', 'L', 'XL'].map((size) => ({ label: size, value: size }));
const quantities = Array.from({ length: 10 }, (_, at) => ({ label: String(at + 1), value: String(at + 1) }));

function Checkboxes() {
  const [isOn, setOn] = useState(false);
  const toggle = () => setOn(!isOn);
  return (
    <>
      <Checkbox label={t('myAccount:fullName')} selected={isOn} onPress={toggle} />
      <Checkbox label={t('myAccount:fullName')} selected />
      <Checkbox label={t('myAccount:fullName')} error />
    </>
  );
}

function Switches() {
  const [isOn, setOn] = useState(true);
  return (
    <Row>
      <ToggleSwitch aria-label="one" value={isOn} onToggle={setOn} />
      <ToggleSwitch aria-label="two" value={!isOn} onToggle={(is) => setOn(!is)} />
      <ToggleSwitch aria-label="three" value disabled />
      <ToggleSwitch aria-label="four" disabled />
    </Row>
  );
}

function Pickers() {
  const [size, setSize] = useState<string | number>('');
  const [quantity, setQuantity] = useState<string | number>('3');
  return (
    <>
      <PickerDropdown
        data={sizes}
        value={size}
        placeholder={t('common:selectSize')}
        onDonePress={setSize}
        testID="plain"
      />
      <Row>
        <PickerDropdown
          data={quantities}
          value={quantity}
          isBasket
          onDonePress={setQuantity}
          testID="quantity"
        />
        <PickerDropdown data={quantities} value={quantity} disable />
      </Row>
      <PickerDropdown placeholder={t('common:area')} onPress={() => {}} />
    </>
  );
}

function CardNumber() {
  const [number, setNumber] = useState('');
  return (
    <TextField
      label={t('common:cardNumber')}
      inputType="grouped-number"
      maxLength={19}
      value={number}
      onValueChange={setNumber}
      onTooltipPress={() => {}}
    />
  );
}

function Frames() {
  const form = useFormProps({
    initialValues: { landmark: '', email: 'mona@example.com', one: '1', two: '' },
    onSubmit: () => {},
  });
  return (
    <>
      <FormField
        label={t('common:area')}
        isOptional
        onTooltipPress={() => {}}
        helpText={t('common:scannerToolTip')}
        helpTextPosition="bottom"
      >
        <FormTextInput formProps={form} name="landmark" placeholder={t('common:area')} />
      </FormField>
      <FormTextInput formProps={form} name="email" label={t('myAccount:email')} isDisabled />
      <Row>
        {(['one', 'two'] as const).map((name) => (
          <View key={name} style={{ width: 48 }}>
            <FormTextInput
              formProps={form}
              name={name}
              inputType="number"
              maxLength={1}
              label="•"
              placeholder="•"
              textAlign="center"
              hideFloatingLabel
              hideError
            />
          </View>
        ))}
      </Row>
    </>
  );
}

function Search() {
  const [text, setText] = useState('');
  return (
    <SearchBar
      searchString={text}
      onChangeText={setText}
      onVoicePress={() => {}}
      onScanPress={() => {}}
      onBackPress={() => {}}
      canCancel
    />
  );
}

export default () => (
  <StoryList
    stories={{
      checkbox: <Checkboxes />,
      radio: (
        <Row>
          <RadioButton title="A" selected />
          <RadioButton title="B" />
        </Row>
      ),
      frames: <Frames />,
      'card number': <CardNumber />,
      switch: <Switches />,
      pickers: <Pickers />,
      'price slider': (
        <PriceSlider
          onMove={() => {}}
          title={t('discovery:priceRange')}
          options={{ min: 9.5, max: 1249, selectedMin: 100, selectedMax: 800 }}
        />
      ),
      search: <Search />,
      'search face': (
        <SearchFace
          onPress={() => {}}
          searchPlaceholderTexts={[{ value: 'dresses' }, { value: null }, { value: 'summer shirts for men' }]}
        />
      ),
    }}
  />
);
