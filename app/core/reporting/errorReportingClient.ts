import { device } from '@/platform/device';
import { errorReporting } from '@/platform/errorReporting';

import { settings } from '../settings';

// Started with the module, so that errors of the start are reported too.
errorReporting.start({
  apiKey: settings.BUGSNAG_API_KEY,
  appVersion: device.getVersion(),
  releaseStage: settings.BUGSNAG_RELEASE_STAGE,
});

export const errorReportingClient = errorReporting;
