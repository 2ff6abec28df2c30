/*
 * Gathers the galleries of texts, buttons, boxes, status views and screens on one page, each under
 * its own heading. A button on top changes the language for all of them, so that texts of
 * different lengths can be tried in the same places.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { TextWithBorder } from '@components/kit/text';
import { fiKey, svKey, translation } from '@core/language/translation';
import { BoxGallery } from './BoxGallery';
import { ButtonGallery } from './ButtonGallery';
import { ScreenGallery } from './ScreenGallery';
import { StatusGallery } from './StatusGallery';
import { TextGallery } from './TextGallery';

/**
 * The order here is the order on the page, and each key is both the heading and the React key.
 */
const sections: Record<string, ComponentType> = {
  'Texts and titles': TextGallery,
  'Buttons and links': ButtonGallery,
  Boxes: BoxGallery,
  'Modals and status views': StatusGallery,
  Screens: ScreenGallery,
};

/**
 * Finnish becomes Swedish, and any other language becomes Finnish. `void` marks the promise as
 * deliberately not awaited; components that use `useTranslation` redraw once the change is done.
 */
const switchLanguage = () => void translation.changeLanguage(translation.language === fiKey ? svKey : fiKey);

/** What screens are put together from, in all its states. */
export function KitGallery() {
  const { t } = useTranslation();
  return (
    <View style={{ padding: 24, gap: 24 }}>
      <UiButton type="secondary" size="small" title={t('languageChange')} onPress={switchLanguage} />
      {Object.entries(sections).map(([name, Section]) => (
        <View key={name}>
          <TextWithBorder>{name}</TextWithBorder>
          <Section />
        </View>
      ))}
    </View>
  );
}
