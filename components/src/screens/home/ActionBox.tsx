/*
 * Draws a box with an icon tile, a message and a translated link text, and the box as a whole
 * takes the press. On larger layouts the link stands beside the message, on small ones below it.
 * The box and its tile each ask useLayout, so both change together when the layout does.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconUpdateSmall } from '@components/icons/UpdateIcons';
import { Box } from '@components/kit/boxes';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, SharedStyles, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

interface ActionBoxProps {
  /**
   * A plain string, since it is drawn inside a text element.
   */
  children: string;
  onPress: () => void;
}

/** Something that the customer should do. The whole box is one touchable, its link included. */
export function ActionBox({ children, onPress }: ActionBoxProps) {
  const { t } = useTranslation();
  const { isNonSmall } = useLayout();
  return (
    <Box onPress={onPress} style={styles.box}>
      <FlexRow style={styles.content}>
        <IconTile />
        <View style={isNonSmall ? styles.beside : styles.below}>
          <TextDefault type="h6" style={isNonSmall && styles.fill}>
            {children}
          </TextDefault>
          <TextDefault type="h6" color={Colors.primary}>
            {t('home.action-box-update')}
          </TextDefault>
        </View>
      </FlexRow>
    </Box>
  );
}

function IconTile() {
  const { isNonSmall } = useLayout();
  // The tile is a square of 50 around an icon of 24, or on small layouts a square of 32 around an
  // icon of 20. The tile centres the icon, so the two sizes can change independently.
  const size = isNonSmall ? 50 : 32;
  return (
    <View style={[styles.tile, { width: size, height: size }]}>
      <IconUpdateSmall color={Colors.white} width={isNonSmall ? 24 : 20} />
    </View>
  );
}

/**
 * In the row arrangement fill gives the message the free width, which pushes the link to the right
 * edge and lets a long message wrap instead of squeezing the link out.
 */
const styles = StyleSheet.create({
  box: {
    ...SharedStyles.topBorder,
    shadowRadius: 2,
    shadowOpacity: 0.06,
    marginBottom: Spacing.S24,
  },
  content: { padding: Spacing.S16, backgroundColor: Colors.backgroundLightBlue },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: Spacing.S8,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.primary,
  },
  beside: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  below: { flex: 1 },
  fill: { flex: 1, marginRight: Spacing.S16 },
});
