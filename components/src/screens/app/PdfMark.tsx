import { IconDownload } from '@components/icons/MainIcons';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

/** Says that a press opens a document. */
export const PdfMark = () => (
  <FlexRow style={{ alignItems: 'center', columnGap: Spacing.S4 }}>
    <TextDefault type="h6" color={Colors.textPrimary}>
      PDF
    </TextDefault>
    <IconDownload />
  </FlexRow>
);
