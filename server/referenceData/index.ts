/*
 * Hands the reference data router to the app as API routes.
 */
import type { Feature } from '../http/Context';
import { referenceDataRoutes } from './referenceDataRoutes';

export const referenceDataFeature: Feature = { api: [referenceDataRoutes] };
