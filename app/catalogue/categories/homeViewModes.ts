/*
 * Defines the map and list modes of the home screen, with checks, a switch between them and a
 * parser for the server's lower-case values.
 */
import { defaultHomeViewMode } from '@/core/edition/appConfig';

export const HOME_VIEW_MODE_MAP = 'MAP';
export const HOME_VIEW_MODE_LIST = 'LIST';
export const AVAILABLE_HOME_VIEW_MODES = [HOME_VIEW_MODE_MAP, HOME_VIEW_MODE_LIST] as const;

export type HomeViewMode = (typeof AVAILABLE_HOME_VIEW_MODES)[number];

export const isMapViewMode = (mode?: string | null) => mode === HOME_VIEW_MODE_MAP;
export const isListViewMode = (mode?: string | null) => mode === HOME_VIEW_MODE_LIST;

/**
 * Any mode but MAP, null included, swaps to MAP.
 */
export const swapViewMode = (mode?: string | null): HomeViewMode =>
  isMapViewMode(mode) ? HOME_VIEW_MODE_LIST : HOME_VIEW_MODE_MAP;

/**
 * The match is exact, so "MAP", null or unknown text gives the default.
 */
export const parseViewMode = (serverMode?: string | null): HomeViewMode => {
  if (serverMode === 'map') return HOME_VIEW_MODE_MAP;
  return serverMode === 'list' ? HOME_VIEW_MODE_LIST : defaultHomeViewMode;
};
