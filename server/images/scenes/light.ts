/*
 * Holds the palettes that the scenes draw from: five light settings, plus colours for walls and
 * awnings. Each picker takes one whole setting with the passed random, so the sky, hills, water
 * and windows of a scene come from the same setting and match.
 */
import type { Random } from '../../demo/Random';

export type Light = {
  sky: string[];
  sun: string;
  /** This is the hazy colour of distant objects. */
  far: string;
  near: string;
  /**
   * Fountain scenes read the first colour for the upper bowl and the second for the basin or
   * trough, so keep at least two.
   */
  water: string[];
  isDark: boolean;
  window: string;
};

export const lights = {
  morning: {
    sky: ['#8ec9e8', '#f9e7cf'],
    sun: '#fff6dd',
    far: '#a9c3cf',
    near: '#7397a3',
    water: ['#a8d3dc', '#6fabc0'],
    isDark: false,
    window: '#6f8794',
  },
  noon: {
    sky: ['#4fb0e6', '#cdeffb'],
    sun: '#ffffff',
    far: '#9fc9b8',
    near: '#5f9d86',
    water: ['#7cc7da', '#3f97b8'],
    isDark: false,
    window: '#5f7c8c',
  },
  golden: {
    sky: ['#f6a15c', '#ffe3a8'],
    sun: '#fff3c4',
    far: '#d99a78',
    near: '#a9695f',
    water: ['#f5c48b', '#c97f62'],
    isDark: false,
    window: '#8a5d4e',
  },
  dusk: {
    sky: ['#3b2f6b', '#d6628a', '#ffb37a'],
    sun: '#ffd9a0',
    far: '#7d5387',
    near: '#4a3767',
    water: ['#c46a8c', '#4b3a74'],
    isDark: true,
    window: '#ffd884',
  },
  night: {
    sky: ['#0e1a3c', '#35508a'],
    sun: '#f4f1de',
    far: '#2c4173',
    near: '#1a2850',
    water: ['#2f4a85', '#101d42'],
    isDark: true,
    window: '#ffd36b',
  },
} satisfies Record<string, Light>;

export const anyLight = (random: Random): Light =>
  random.pick([lights.morning, lights.noon, lights.golden, lights.dusk, lights.night]);

/**
 * The golden setting is in this list and in the day list, and its isDark is false, so an evening
 * scene is not bound to be dark.
 */
export const eveningLight = (random: Random): Light =>
  random.pick([lights.golden, lights.dusk, lights.night]);
export const dayLight = (random: Random): Light => random.pick([lights.morning, lights.noon, lights.golden]);

export const plasters = [
  '#e9a867',
  '#d97b5b',
  '#f0c987',
  '#e8b5a0',
  '#cf8f6b',
  '#efd7a7',
  '#c96f5a',
  '#dfa088',
];
export const awnings = ['#b5302c', '#1f5f5b', '#23407a', '#d08a1d', '#7a2f5c', '#2f6f3e', '#3a3a46'];
