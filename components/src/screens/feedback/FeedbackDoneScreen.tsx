/*
 * Thanks the customer once feedback has been sent and offers a single button that leaves both this
 * screen and the one below it.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconThumb } from '@components/icons/MainIcons';
import { ButtonAbsolute } from '@components/kit/buttons';
import { BlurNavigationContent, Screen } from '@components/kit/screens';
import { Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';

/** Closes back to where the form was opened from. */
export function FeedbackDoneScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Popping two screens relies on the form lying directly beneath in the same stack. With home,
  // form and this screen stacked, closing lands on home; popping one would show the form again.
  return (
    <Screen>
      <BlurNavigationContent>
        <View style={styles.thanks}>
          <IconThumb style={{ marginVertical: Spacing.S40 }} />
          <Title>Kiitos palautteesta!</Title>
        </View>
      </BlurNavigationContent>
      <ButtonAbsolute title={t('button.close')} onPress={() => navigation.dispatch(StackActions.pop(2))} />
    </Screen>
  );
}

const styles = StyleSheet.create({ thanks: { alignItems: 'center' } });
