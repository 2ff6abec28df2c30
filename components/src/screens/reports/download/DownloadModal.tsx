/*
 * Provides the modal and the form state shared by the dialogs that ask how a report should be
 * made. A dialog passes its fields as children; they find the form through the context of
 * FormProvider and bind to it by field name. Submitting hands all values to onSubmit, whereas
 * cancel, the back button and the backdrop only hide the modal.
 */
import type { PropsWithChildren } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { CheckListSingleForm } from '@components/kit/checkLists';
import { UiScrollView } from '@components/kit/scrollViews';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { modalContentStyles, UiModal } from '@components/kit/uiModal';

/**
 * The keys double as the "name" of the controls in the dialogs, so a key and the names that refer
 * to it have to change together.
 */
export interface ReportDownloadValues {
  fileFormat: 'pdf' | 'excel';
  reportType: 'transactions' | 'summary' | 'summaryNew' | 'purchaselots';
  byPortfolio: boolean;
  byPurchaselots: boolean;
  loadBenchmarkIndexData: boolean;
}

export interface DownloadModalProps {
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  onSubmit: (values: ReportDownloadValues) => void;
}

/**
 * The dialog built on the frame sets reportType, not the code that opens the dialog.
 */
type FrameProps = PropsWithChildren<DownloadModalProps & Pick<ReportDownloadValues, 'reportType'>>;

/** The frame of the forms that describe a document. What a form hides keeps its value. */
export function DownloadModal({ isVisible, setVisible, ...form }: FrameProps) {
  // Nothing here closes the modal after a submit; that is up to the onSubmit of the caller.
  const close = () => setVisible(false);
  return (
    <UiModal isVisible={isVisible} onBackButtonPress={close} onBackdropPress={close} style={styles.frame}>
      <View style={[modalContentStyles, styles.card]}>
        <UiScrollView contentContainerStyle={styles.content}>
          <DownloadForm {...form} onCancel={close} />
        </UiScrollView>
      </View>
    </UiModal>
  );
}

type DownloadFormProps = Omit<FrameProps, 'isVisible' | 'setVisible'> & { onCancel: () => void };

/** Lives while the modal does: each opening starts anew. */
function DownloadForm({ reportType, onSubmit, onCancel, children }: DownloadFormProps) {
  const { t } = useTranslation();
  // Default values count when the form mounts. A different reportType passed to a form already
  // open does not replace the customer's choice.
  const form = useForm<ReportDownloadValues>({
    defaultValues: {
      fileFormat: 'pdf',
      reportType,
      byPortfolio: false,
      byPurchaselots: false,
      loadBenchmarkIndexData: false,
    },
  });
  return (
    <FormProvider {...form}>
      <TextDefault type="h3" accessibilityRole="header" style={styles.heading}>
        {t('portfolio.load-report')}
      </TextDefault>
      {children}
      <UiButton title={t('portfolio.load-report')} onPress={form.handleSubmit(onSubmit)} />
      <UiButton type="secondaryplain" title={t('button.cancel')} onPress={onCancel} />
    </FormProvider>
  );
}

/**
 * The values are typed as plain strings here, so the compiler does not check them against the
 * fileFormat union.
 */
const fileFormats = [
  { label: 'PDF', value: 'pdf' },
  { label: 'Excel', value: 'excel' },
];

export function FileFormatBox() {
  const { t } = useTranslation();
  return (
    <BoxWithPaddingMargin title={t('portfolio.report-format')}>
      <CheckListSingleForm name="fileFormat" options={fileFormats} lastBottomDivider={false} />
    </BoxWithPaddingMargin>
  );
}

/**
 * The height limit keeps a long form inside the frame, where its content scrolls.
 */
const styles = StyleSheet.create({
  frame: { paddingVertical: Spacing.S40, paddingHorizontal: Spacing.S16 },
  card: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '100%',
    alignSelf: 'center',
    alignItems: 'stretch',
    paddingTop: 0,
    paddingHorizontal: 0,
  },
  content: { padding: Spacing.S24 },
  heading: { marginBottom: Spacing.S24 },
});
