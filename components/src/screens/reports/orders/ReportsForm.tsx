/*
 * Lets reports be ticked on and off in a form that starts from the given order. The choices stay
 * in the form until submit, which stores all the values as the draft in reportOrderStore and moves
 * on to delivery.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ErrorMessage } from '@components/kit/formErrors';
import { Title } from '@components/kit/text';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { REPORTS, type ReportType } from '@core/backend/reports/reportOrderOptions';
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { OrderStepButton } from './OrderStepPage';
import { ReportChoice } from './ReportChoice';

interface ReportsFormProps {
  order: ReportOrder;
  navigateToDelivery: () => void;
}

export function ReportsForm({ order, navigateToDelivery }: ReportsFormProps) {
  const { t } = useTranslation();
  // Default values count only when the form is created, so showing another order takes a remount.
  const form = useForm({ defaultValues: order });
  const [isNoneChosen, setNoneChosen] = useState(false);
  const selected = useWatch({ control: form.control, name: 'selectedReports' });

  const toggle = (reportType: ReportType) => {
    if (selected.includes(reportType)) {
      // A new array, as in the other branch, so the order passed in is not changed.
      const others = selected.filter((other) => other !== reportType);
      return form.setValue('selectedReports', others);
    }
    // Only submit checks for an empty choice, so removing the last report brings up no message by
    // itself.
    setNoneChosen(false);
    form.setValue('selectedReports', [...selected, reportType]);
  };

  const submit = form.handleSubmit((values) => {
    if (values.selectedReports.length === 0) return setNoneChosen(true);
    // The values include fields not shown in this step, such as receivers, carried over from the
    // defaults. They are stored before navigating, so the draft is in place when the next step
    // opens.
    runInAction(() => (reportOrderStore.reportOrder = values));
    navigateToDelivery();
  });

  return (
    <FormProvider {...form}>
      <Title>{t('reportOrder.choose-reports')}</Title>
      {REPORTS.map((report) => (
        <ReportChoice
          key={report.reportType}
          report={report}
          isChosen={selected.includes(report.reportType)}
          onToggle={() => toggle(report.reportType)}
        />
      ))}
      {isNoneChosen && <ErrorMessage message={t('validation.choose-report')} />}
      <OrderStepButton title={t('button.continue')} onPress={submit} />
    </FormProvider>
  );
}
