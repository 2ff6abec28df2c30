import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pictures } from '@assets/pictures';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { formatNumberWithPrefix } from '@core/helpers/formatNumbers';
import { portfolioChange } from './portfolioChange';

/** How the portfolio has moved since the last visit. */
export const HomeProgress = observer(function HomeProgress({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const { percentage } = portfolioChange(t);
  if (percentage === null) return null;
  return (
    <View style={style}>
      <BackgroundPicture
        source={pictures.homeProgress}
        resizeMode="cover"
        style={styles.box}
        imageStyle={styles.picture}
      >
        <View style={styles.texts}>
          <TextDefault type="h5" color={Colors.white} style={styles.title}>
            {t('app.portfolio-development')}
          </TextDefault>
          <TextDefault type="h1" color={Colors.white}>
            {`${formatNumberWithPrefix(percentage)} %`}
          </TextDefault>
        </View>
      </BackgroundPicture>
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.imageBackground,
    overflow: 'hidden',
  },
  // Keeps its lower part in view, where the berries are, however wide the box.
  picture: { top: 'auto', width: '100%', minHeight: '100%', aspectRatio: 3 },
  // In place of the box, whose padding phones would take off the picture's percentages.
  texts: { padding: Spacing.S20 },
  // Keeps the white letters readable wherever the picture is light.
  title: { marginBottom: 6, textShadowColor: '#06384F', textShadowRadius: 8 },
});
