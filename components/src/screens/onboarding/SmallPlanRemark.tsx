import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { questionStore } from '@core/stores/questionStore';

/** Below this, money stays in cash. */
export const SMALLEST_PLAN = 1000;

/** Says so while the sum planned for the start is too small. */
export const SmallPlanRemark = observer(function SmallPlanRemark() {
  const { t } = useTranslation();
  if (questionStore.initialInvestment >= SMALLEST_PLAN) return null;
  return (
    <Paragraph color={Colors.error} style={{ marginTop: Spacing.S24 }}>
      {t('invest.invest-remark')}
    </Paragraph>
  );
});
