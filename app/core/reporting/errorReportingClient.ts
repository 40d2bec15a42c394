import { device } from '@/platform/device';
import { errorReporting } from '@/platform/errorReporting';

import { settings } from '../settings';

// Reporting starts on import, so that errors during launch are reported too.
errorReporting.start({
  apiKey: settings.BUGSNAG_API_KEY,
  appVersion: device.getVersion(),
  releaseStage: settings.BUGSNAG_RELEASE_STAGE,
});

export const errorReportingClient = errorReporting;
