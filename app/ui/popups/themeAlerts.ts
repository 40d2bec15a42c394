import { nativeColor } from '@/core/theme/currentTheme';
import { fonts } from '@/core/theme/fonts';
import { setAlertTheme } from '@/platform/alertTheme';

/** The platform layer lies below the theme, so it is handed the kit's look once, at launch. */
export const themeAlerts = () =>
  setAlertTheme({
    font: fonts.Raleway,
    boldFont: fonts.RalewayBold,
    text: nativeColor('onSurface'),
    surface: nativeColor('surface'),
    backdrop: nativeColor('backdrop'),
    action: nativeColor('brand'),
    destructive: nativeColor('error'),
  });
