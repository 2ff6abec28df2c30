import { registerRootComponent } from 'expo';
import { isBrowserTest } from '@core/config/buildFlags';
import { startLanguage } from '@core/language/language';
import { holdSplashScreen } from '@core/platform/splashScreen';
import { AppWithError } from './AppWithError';
import { cacheResourcesAsync } from './cacheResources';
import { handToPage } from './testApp';
import { wire } from './wiring';

// Fonts arrive while the rest of the app is read. Whoever waits for them hears of a failure.
cacheResourcesAsync().catch(() => undefined);
wire();
if (isBrowserTest) handToPage();
holdSplashScreen();
startLanguage();
registerRootComponent(AppWithError);
