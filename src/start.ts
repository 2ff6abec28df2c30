import { registerRootComponent } from 'expo';
import { startLanguage } from '@core/language/language';
import { holdSplashScreen } from '@core/platform/splashScreen';
import { AppWithError } from './AppWithError';
import { wire } from './wiring';

wire();
holdSplashScreen();
startLanguage();
registerRootComponent(AppWithError);
