import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Paragraph, TextDefault } from '@components/kit/text';
import type { WarningNotice } from '@core/backend/version/version';
import { Colors } from '@core/constants/Colors';
import { fiKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { NotificationTitle } from './NotificationTitle';
import { BoxFeed, squareTop } from './rowParts';

/** The service's own advance warning, in the current language. */
export const WarningRow = observer(function WarningRow({ warning }: { warning: WarningNotice }) {
  const isFinnish = appStore.currentLanguage === fiKey;
  return (
    <View>
      <NotificationTitle type="other" />
      <BoxFeed style={squareTop}>
        <TextDefault type="t1">{isFinnish ? warning.header : warning.headerSe}</TextDefault>
        <Paragraph type="t2" color={Colors.textSecondary} style={{ marginBottom: 0 }}>
          {isFinnish ? warning.paragraph : warning.paragraphSe}
        </Paragraph>
      </BoxFeed>
    </View>
  );
});
