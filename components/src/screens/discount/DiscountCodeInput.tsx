import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAnnouncement } from '@components/kit/announcement';
import { UiTextInputForm } from '@components/kit/forms';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { DiscountResult } from '@core/backend/discountCode/discount';
import { validateDiscountCode } from '@core/backend/discountCode/discountService';
import { Colors } from '@core/constants/Colors';
import { newestRun } from '@core/helpers/newestRun';
import { getDiscountErrorMessage, getDiscountSuccessMessage } from './discountMessages';

interface Check {
  code: string;
  /** Absent when the code could not be checked. */
  result?: DiscountResult;
}

interface DiscountCodeInputProps {
  /** What the form's field of that name holds. */
  discountCode: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A campaign code, which the customer can have checked before it is used. */
export function DiscountCodeInput({ discountCode, containerStyle }: DiscountCodeInputProps) {
  const { t } = useTranslation();
  const [check, setCheck] = useState<Check>();
  const [startRun] = useState(newestRun);

  const validateCode = async () => {
    const isNewest = startRun();
    const { response: result } = await validateDiscountCode(discountCode);
    if (isNewest()) setCheck({ code: discountCode, result });
  };

  // A code that was typed before is checked at once.
  const validateFirst = useRef(discountCode ? validateCode : undefined);
  useEffect(() => void validateFirst.current?.(), []);

  // After an edit the old answer stays, and the new code can be checked. So can one whose check has failed.
  const isChecked = check?.code === discountCode && check.result !== undefined;
  const discount = check?.result?.isSuccess ? getDiscountSuccessMessage(check.result, t) : undefined;
  const status = useAnnouncement(discount, 'status');
  const refusal = check?.result ? getDiscountErrorMessage(check.result, t) : t('validation.code-not-valid');

  return (
    <>
      <UiTextInputForm
        name="discountCode"
        label={t('onboarding.discount-code')}
        forcedErrorMessage={check && !discount ? refusal : undefined}
        forceFocused={discount !== undefined}
        hideCheckCircle={!isChecked}
        actionLabel={discountCode && !isChecked ? t('onboarding.discount-code-use') : undefined}
        onActionPress={validateCode}
        containerStyle={[containerStyle, discount !== undefined && { marginBottom: 0 }]}
      />
      {discount !== undefined && (
        <TextDefault {...status} color={Colors.primary} style={styles.discount}>
          {discount}
        </TextDefault>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  discount: { marginTop: 6, marginLeft: Spacing.S16, marginBottom: Spacing.S24 },
});
