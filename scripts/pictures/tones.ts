/** One hue for a whole landscape, dark enough for white text to stand on. */
export interface Tone {
  sky: readonly string[];
  /** Land from the horizon to the foreground. */
  far: string;
  middle: string;
  near: string;
  /** Sun, reflections and other small lights. */
  light: string;
}

export const blue: Tone = {
  sky: ['#063F57', '#0F7896'],
  far: '#0E6A87',
  middle: '#0A536E',
  near: '#073C51',
  light: '#9BE1F2',
};

export const teal: Tone = {
  sky: ['#064743', '#12786F'],
  far: '#0F6B64',
  middle: '#0A524E',
  near: '#063B39',
  light: '#A5EDE0',
};

export const rose: Tone = {
  sky: ['#4A1F3C', '#9A3F6C'],
  far: '#82345B',
  middle: '#632747',
  near: '#451A32',
  light: '#FFC2DA',
};

export const amber: Tone = {
  sky: ['#5A3218', '#A7622A'],
  far: '#8E5122',
  middle: '#6B3C1A',
  near: '#482812',
  light: '#FFD8A6',
};

export const gold: Tone = {
  sky: ['#4D4211', '#857419'],
  far: '#736418',
  middle: '#564B14',
  near: '#3A330F',
  light: '#FFF1A0',
};

export const indigo: Tone = {
  sky: ['#2B2F55', '#5B618F'],
  far: '#4C5180',
  middle: '#393E68',
  near: '#272B4B',
  light: '#D3D6F4',
};

/** The service's own blue running into its own green. */
export const brand: Tone = {
  sky: ['#064A63', '#0C7480', '#16807A'],
  far: '#0E6D72',
  middle: '#0A545B',
  near: '#063D45',
  light: '#B5F0E6',
};
