/*
 * Draws the kit's choosing controls and its list rows under one another, so that their states can
 * be compared by eye. Three pieces of state drive the live controls: an amount, an on/off value
 * and the value of the chosen box. Controls get the current value and a setter, so a change in one
 * redraws whatever else reads the same state. The remaining rows, labels and step bars are samples
 * with constant props, and each step bar stands at a fixed step.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Colors } from '@core/constants/Colors';
import { LabelValue, LabelValueWithPadding, ValueLabel } from '@components/kit/labelValues';
import { ListItem, ListItemLink } from '@components/kit/lists';
import { ColorFormattedCurrency, ColorFormattedPercentage } from '@components/kit/numbers';
import { BoxCheck } from '@components/kit/optionBoxes';
import { UiSlider } from '@components/kit/sliders';
import { PaymentSteps, PaymentStepsFund, Steps } from '@components/kit/steps';
import { UiSwitch } from '@components/kit/switches';

/**
 * `value` is the React key and what `chosen` is compared with, so it must differ between options.
 * One option has a description and one has none, to show the box both ways.
 */
const packages = [
  { value: 'a', label: 'reportOrder.by-portfolio' },
  { value: 'b', label: 'Kovra', description: 'questions.customersForm.phone-info' },
];

/** The controls that choose, and the rows of lists. */
export function ChoiceGallery() {
  // Translates the one row title given as a key. The other titles are plain words that name the
  // prop or component being shown.
  const { t } = useTranslation();
  // Starts within the slider's range of 0 to 1000 and on its step of 10. The label above the
  // slider reads the same state, so it says "300 €" at first and follows `onChange`.
  const [amount, setAmount] = useState(300);
  // Shared by two switches and the row with `switchProps`. The second switch shows the opposite
  // and flips the state without looking at its argument: while this is true it shows off, and
  // pressing it sets false, which turns it on and the other two off.
  const [isOn, setOn] = useState(true);
  // A single value, so choosing 'b' also clears 'a': each box is selected only while its own value
  // equals this one.
  const [chosen, setChosen] = useState('a');
  // For rows that should have a handler although there is nowhere to go: pressing them changes
  // nothing here.
  const press = () => undefined;
  return (
    <>
      <LabelValue label="UiSlider" value={`${amount} €`} />
      <UiSlider initialValue={amount} min={0} max={1000} step={10} onChange={setAmount} />
      <UiSwitch value={isOn} onValueChange={setOn} />
      <UiSwitch value={!isOn} onValueChange={() => setOn(!isOn)} />

      {packages.map((option) => (
        <BoxCheck
          key={option.value}
          option={option}
          isSelected={chosen === option.value}
          onPress={setChosen}
        />
      ))}

      <ListItemLink title="ListItemLink" onPress={press} borderTopRadius bottomDivider={false} />
      <ListItemLink title="open" open onPress={press} bottomDivider={false} />
      <ListItem title="titleRight" titleRight="1.60.5" icon="email" bottomDivider={false} />
      <ListItem title="subTitle" subTitle="Kovra Rovevo" icon="profile" chevron bottomDivider={false} />
      <ListItem title="checkmark" checkmark onPress={press} bottomDivider={false} />
      <ListItem title="disabled" checkmark disabled onPress={press} bottomDivider={false} />
      <ListItem title="checkmarkNotChecked" checkmarkNotChecked reserveSpaceForRightCheckmark />
      <ListItemLink
        title={t('questions.customersForm.phone-info')}
        bottomDivider={false}
        topDivider={false}
      />
      <ListItem title="switchProps" switchProps={{ value: isOn, onValueChange: setOn }} topDivider={false} />
      <ListItem title="borderLeftColor" borderLeftColor={Colors.primary} containerStyle={{ marginTop: 24 }} />
      <ListItem title="shadow" type="shadow" containerStyle={{ marginVertical: 24 }} />

      <LabelValueWithPadding label="Tuotto" valueComponent={<ColorFormattedPercentage value={5.12} />} />
      <LabelValueWithPadding label="Muutos" valueComponent={<ColorFormattedCurrency value={-1234.5} />} />
      <ValueLabel label="ValueLabel" value="6 864,24 €" />
      <ValueLabel label="loading" loading />

      <PaymentSteps currentStep={0} />
      <PaymentStepsFund currentStep={2} recurring />
      <Steps steps={['steps.way', 'steps.sum', 'steps.payment']} currentStep={2} warning />
      <PaymentSteps currentStep={3} />
    </>
  );
}
