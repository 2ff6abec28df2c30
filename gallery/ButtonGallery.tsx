/*
 * Shows the kit's buttons, links and touchable areas together, with each button type both at rest
 * and loading. Presses on the buttons and touchables lead to one shared function that does
 * nothing, so those can be tried without any effect. The links and back buttons get no such
 * handler and keep their own behaviour.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { IconCalendar } from '@components/icons/MainIcons';
import type { ButtonType } from '@components/kit/buttonLooks';
import { ButtonAction, ButtonSecondaryWithChildren, UiButton } from '@components/kit/buttons';
import { FlexRow } from '@components/kit/layout';
import { BackButton, BackButtonRow, UiLink } from '@components/kit/links';
import { TextDefault } from '@components/kit/text';
import { TouchableShrink, UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

/**
 * Spread from two constant lists, whose literal values are checked against `ButtonType`. The check
 * catches a wrong name but not a missing one, so a new type must be added by hand. Each name also
 * serves as key and title, so it may occur only once.
 */
const types: readonly ButtonType[] = [
  ...(['primary', 'primaryplain', 'secondary'] as const),
  ...(['secondaryplain', 'secondarywhite', 'disabled'] as const),
];

/**
 * Returns nothing and changes nothing, and being defined outside the component it stays the same
 * function on each render.
 */
const press = () => undefined;

/** Everything that is pressed. */
export function ButtonGallery() {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      {types.map((type) => (
        <FlexRow key={type} style={[styles.row, type === 'secondarywhite' && styles.dark]}>
          <UiButton type={type} title={type} onPress={press} containerStyle={styles.fill} />
          <UiButton type={type} title={type} loading onPress={press} containerStyle={styles.fill} />
        </FlexRow>
      ))}
      <UiButton title={t('button.continue')} size="small" onPress={press} />
      <UiButton title={t('button.continue')} iconCheck onPress={press} />
      <UiButton title={t('button.continue')} backgroundColor={Colors.text} onPress={press} />
      <UiButton title="disabled" disabled />
      <UiButton title={t('validation.error-apologize-part2')} onPress={press} />
      <ButtonAction title="ButtonAction" type="secondary" onPress={press} />

      <FlexRow style={styles.row}>
        <ButtonSecondaryWithChildren onPress={press}>
          <IconCalendar />
        </ButtonSecondaryWithChildren>
        <BackButton />
        <UiTouchable onPress={press}>
          <TextDefault>UiTouchable</TextDefault>
        </UiTouchable>
        <TouchableShrink onPress={press}>
          <TextDefault>TouchableShrink</TextDefault>
        </TouchableShrink>
      </FlexRow>
      <BackButtonRow title="BackButtonRow" />
      <UiLink url="https://kovra.example/" text="UiLink" />
      <UiLink url="https://kovra.example/sijoittaminen/raportit/vuosikatsaus-2025" />
      <UiLink url="tel:+358000000000" text="+358 00 000 0000" hideIcon />
    </View>
  );
}

/**
 * `fill` lets the resting and the loading button share the row's width equally. `dark` is put only
 * behind `secondarywhite`, which would hardly stand out on a light page.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  row: { gap: 16, alignItems: 'center', flexWrap: 'wrap' },
  fill: { flex: 1 },
  dark: { backgroundColor: Colors.text },
});
