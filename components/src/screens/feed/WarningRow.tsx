/*
 * Draws a warning notice as a box with header and paragraph under the band of type 'other'. The
 * texts come from noticeTexts at each render.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Paragraph, TextDefault } from '@components/kit/text';
import type { WarningNotice } from '@core/backend/version/version';
import { Colors } from '@core/constants/Colors';
import { noticeTexts } from '@core/language/noticeTexts';
import { NotificationTitle } from './NotificationTitle';
import { BoxFeed, squareTop } from './rowParts';

/** The service's own advance warning, in the current language. */
export const WarningRow = observer(function WarningRow({ warning }: { warning: WarningNotice }) {
  // The call has to stay inside the observer's render: an observable read there redraws the row
  // when it changes.
  const { header, paragraph } = noticeTexts(warning);
  return (
    <View>
      <NotificationTitle type="other" />
      <BoxFeed style={squareTop}>
        <TextDefault type="t1">{header}</TextDefault>
        <Paragraph type="t2" color={Colors.textSecondary} style={{ marginBottom: 0 }}>
          {paragraph}
        </Paragraph>
      </BoxFeed>
    </View>
  );
});
