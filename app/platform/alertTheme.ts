type AlertTheme = Record<
  'font' | 'boldFont' | 'text' | 'surface' | 'backdrop' | 'action' | 'destructive',
  string
>;

/** A browser's alert reads these as CSS variables. A phone's alert belongs to the system and keeps its look. */
export const setAlertTheme = (theme: AlertTheme) => {
  if (typeof document === 'undefined') return;
  for (const [name, value] of Object.entries(theme))
    document.documentElement.style.setProperty(`--alert-${name}`, value);
};
