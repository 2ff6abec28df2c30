/*
 * Renders the last form of an order and saves what it holds. The form starts from the order in the
 * shared store; on submit the values are validated and sent, and the pending save is put into the
 * store while the old list of orders is dropped. Success leads back to the reports, failure shows
 * an error and lets the customer try again.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { ErrorMessages } from '@components/kit/errorMessages';
import { AllFormErrors, ErrorMessage } from '@components/kit/formErrors';
import { UiTextInputForm } from '@components/kit/forms';
import { Paragraph, Title } from '@components/kit/text';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { saveReportOrder } from '@core/backend/reports/reportsService';
import { appStore } from '@core/stores/appStore';
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { BookkeeperOptions } from './BookkeeperOptions';
import { validationSchema } from './deliveryRules';
import { loadReportOrders } from './loadReportOrders';
import { OrderStepButton } from './OrderStepPage';
import { Recipients } from './Recipients';
import { reportOrderNew } from './reportOrderNew';
import { Schedule } from './Schedule';
import { SubtitleSectionNoPadding } from './SubtitleSection';

interface ReportOrderDeliveryContentProps {
  /** After the save. */
  navigateToReports: () => void;
}

/** Saves an order once: no press counts any more after it has arrived. */
function useSave(onSaved: () => void) {
  // Goes back to false only after a failure. After a success it stays true, which keeps the button
  // locked until the screen is left.
  const [isSaving, setSaving] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const save = async (order: ReportOrder) => {
    if (isSaving) return;
    setSaving(true);
    // Remembered before the wait, as the customer in the store may be another one when the reply
    // comes.
    const { customerId } = appStore;
    const saving = saveReportOrder(customerId, order);
    // Has to happen before the list is loaded again: the loading then finds the pending save in
    // the store, and no reader gets the list from before it.
    runInAction(() => Object.assign(reportOrderStore, { saving, orders: undefined }));
    // The dashboard counts the orders, also for whoever leaves before the end.
    void loadReportOrders();
    // The event below is sent for failed saves too; an order that has an id counts as an update.
    const { success } = await saving;
    Analytics.event('ReportOrders', order.id ? 'Update report order' : 'Create report order');
    if (!success) {
      setSaving(false);
      setFailed(true);
      return;
    }
    // A list of another customer knows nothing of it.
    if (appStore.customerId !== customerId) return;
    onSaved();
  };
  return { save, isSaving, hasFailed };
}

export const ReportOrderDeliveryContent = observer(function ReportOrderDeliveryContent({
  navigateToReports,
}: ReportOrderDeliveryContentProps) {
  const { t } = useTranslation();
  // Read once, at the first render, so later changes in the store do not overwrite what is being
  // typed. Without an order in the store the form starts with a new one.
  const [defaultValues] = useState(() => reportOrderStore.reportOrder ?? reportOrderNew());
  const form = useSchemaForm<ReportOrder>({ schema: validationSchema, defaultValues });
  // Reading these during the render is what subscribes the component to them in the form library.
  const { errors, touchedFields } = form.formState;
  const { save, isSaving, hasFailed } = useSave(navigateToReports);

  // The extra options belong to the bookkeeper's package alone. handleSubmit() calls save() only
  // with values that pass the schema; otherwise the errors are listed above the button, though not
  // while a save is running.
  return (
    <FormProvider {...form}>
      <Title>{t('reportOrder.send-information')}</Title>
      {reportOrderStore.reportPackage === 'Bookkeeper' && <BookkeeperOptions />}
      <Recipients />
      <Schedule />
      <SubtitleSectionNoPadding>{t('reportOrder.accompany-message')}</SubtitleSectionNoPadding>
      <Paragraph>{t('reportOrder.accompany-message-text')}</Paragraph>
      <UiTextInputForm
        name="message"
        aria-label={t('reportOrder.accompany-message')}
        multiline
        numberOfLines={5}
        height={150}
        hideCheckCircle
      />
      {hasFailed && <ErrorMessage message={t(ErrorMessages.unexpectedError)} />}
      {!isSaving && <AllFormErrors errors={errors} touched={touchedFields} />}
      <OrderStepButton title={t('button.save')} loading={isSaving} onPress={form.handleSubmit(save)} />
    </FormProvider>
  );
});
