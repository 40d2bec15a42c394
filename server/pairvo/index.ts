/*
 * Gathers the match, chat and channel routes into one feature, grouped by the key under which each
 * is handed over.
 */
import type { Feature } from '../http/Context';
import { channelRoutes } from './channelRoutes';
import { chatRoutes } from './chatRoutes';
import { chatSwitches } from './chatSwitches';
import { matchListRoutes } from './matchListRoutes';
import { matchRoutes } from './matchRoutes';

export const pairvoFeature: Feature = {
  api: [matchRoutes, matchListRoutes, chatRoutes],
  root: [channelRoutes],
  standIn: [chatSwitches],
};
