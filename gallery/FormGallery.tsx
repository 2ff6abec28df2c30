/*
 * Puts everything about forms on one page: a working form, samples of error messages, the inputs,
 * and the controls that choose. Only the form reports back here; the other sections keep their own
 * state or have fixed props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { AllFormErrors, ErrorMessage, Wiggle } from '@components/kit/formErrors';
import { Paragraph, TextWithBorder } from '@components/kit/text';
import { ChoiceGallery } from './ChoiceGallery';
import { ExampleForm } from './ExampleForm';
import { InputGallery } from './InputGallery';

export function FormGallery() {
  const { t } = useTranslation();
  // Undefined until a submission passes validation, so no paragraph is drawn before that.
  // Afterwards it holds the latest values, shown as JSON to let one see exactly what the form
  // hands over.
  const [submitted, setSubmitted] = useState<object>();
  return (
    <View style={{ padding: 24 }}>
      <TextWithBorder>A form</TextWithBorder>
      <ExampleForm onSubmit={setSubmitted} />
      {submitted && <Paragraph>{JSON.stringify(submitted)}</Paragraph>}

      <TextWithBorder>Errors</TextWithBorder>
      <Wiggle>
        <ErrorMessage message={t('validation.incorrect-credentials')} />
      </Wiggle>
      <AllFormErrors errors={{ email: 'x' }} touched={{ email: true }} />

      <TextWithBorder>Inputs</TextWithBorder>
      <BoxWithPaddingMargin>
        <InputGallery />
      </BoxWithPaddingMargin>

      <TextWithBorder>Choices and lists</TextWithBorder>
      <ChoiceGallery />
    </View>
  );
}
