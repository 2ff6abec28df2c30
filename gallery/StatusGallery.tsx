/*
 * Shows the question modals, the info button and the views that stand for loading, failure and
 * success. Each question has a button that opens it, and one piece of state says which is open.
 * The views below are drawn at once and need no opening; their retry handlers do nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { pictures } from '@assets/pictures';
import { IconUpdate } from '@components/icons/UpdateIcons';
import { UiButton } from '@components/kit/buttons';
import { InfoButton } from '@components/kit/infoButton';
import { YesNoModal, type YesNoModalProps } from '@components/kit/modals';
import { ErrorWithRetry, IntroImage, LoadingIndicator, SuccessMessage } from '@components/kit/statusViews';

/** Questions, explanations, and what stands for a screen's state. */
export function StatusGallery() {
  const { t } = useTranslation();
  // The name of the open question, or undefined for none. As it is a single name, two modals
  // cannot be visible together.
  const [open, setOpen] = useState<string>();
  // Serves as every answer, yes or no, since the answer itself does not matter here.
  const close = () => setOpen(undefined);
  // Two messages joined into one text with a space between them, as the base for all the
  // questions.
  const content = `${t('validation.error-apologize-part1')} ${t('validation.error-apologize-part2')}`;
  // Built during render because the entries need `t` and `close`. The keys are button titles and
  // also what `open` is compared with. 'One answer' leaves out `onNo`, and 'Long' repeats the text
  // twelve times to show how the modal copes with more than it would usually hold.
  const questions: Record<string, YesNoModalProps> = {
    'One answer': { title: t('portfolio.text'), content, onYes: close },
    'Two answers': { title: t('portfolio.text'), content, icon: <IconUpdate />, onYes: close, onNo: close },
    Stacked: { title: t('portfolio.text'), content, buttonDirection: 'column', onYes: close, onNo: close },
    Long: { title: t('portfolio.text'), content: content.repeat(12), onYes: close, onNo: close },
  };
  return (
    <View style={{ gap: 24 }}>
      {Object.entries(questions).map(([name, question]) => (
        <View key={name}>
          <UiButton type="secondary" size="small" title={name} onPress={() => setOpen(name)} />
          <YesNoModal {...question} isVisible={open === name} />
        </View>
      ))}
      <InfoButton
        title="portfolio.text"
        text="validation.error-apologize-part1"
        styledParagraphs={[
          { frontDecorator: '1.', text: 'validation.error-apologize-part1' },
          { frontDecorator: '2.', text: 'validation.error-apologize-part2' },
        ]}
      />
      <LoadingIndicator type="inline" text={t('portfolio.text')} />
      <ErrorWithRetry onRetry={() => undefined} />
      <ErrorWithRetry iconType="portfolio" onRetry={() => undefined} />
      <SuccessMessage title={t('portfolio.text')} />
      <IntroImage image={pictures.maintenance} />
      <LoadingIndicator />
    </View>
  );
}
