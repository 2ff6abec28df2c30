/*
 * Gives two centred lines of text, one with a translated label and the installed version, the
 * other a fixed Finnish sentence.
 */
import { useTranslation } from 'react-i18next';
import { TextDefault, type UiTextProps } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { installedVersion } from '@core/platform/installedVersion';

const style = { textAlign: 'center', paddingVertical: Spacing.S16 } as const;

/**
 * The props come after the default style, so a style given here replaces it whole, centring and
 * padding included.
 */
export function VersionNumber(props: Pick<UiTextProps, 'color' | 'style'>) {
  const { t } = useTranslation();
  return (
    <TextDefault type="t2" style={style} {...props}>
      {`${t('versionInfo')} ${installedVersion}`}
    </TextDefault>
  );
}

export const VantrelIsPartOfKovra = () => (
  <TextDefault type="t2" style={style}>
    Vantrel Rirorizaziv on nyt osa Kovraa
  </TextDefault>
);
