/** One hue for a whole landscape, dark enough for white text to stand on. */
export interface Tone {
  sky: readonly string[];
  /** Land and water from the horizon to the foreground. */
  far: string;
  middle: string;
  near: string;
  /** Things that stand in the landscape. */
  soft: string;
  /** Sun, reflections and other small lights. */
  light: string;
}

export const blue: Tone = {
  sky: ['#0A3A5C', '#0F6E93', '#15849F'],
  far: '#10708F',
  middle: '#0B5675',
  near: '#083F58',
  soft: '#5FAFC9',
  light: '#A9E6F5',
};

export const teal: Tone = {
  sky: ['#074A55', '#0C6B69', '#168272'],
  far: '#117268',
  middle: '#0B5853',
  near: '#073F3E',
  soft: '#5FB8A6',
  light: '#B4F2E4',
};

export const rose: Tone = {
  sky: ['#3A2450', '#7A3464', '#B04A70'],
  far: '#8E3B65',
  middle: '#692C54',
  near: '#451F40',
  soft: '#D0859F',
  light: '#FFCBDD',
};

export const amber: Tone = {
  sky: ['#4F2A42', '#8C4636', '#B5622C'],
  far: '#9A4F2E',
  middle: '#723A2C',
  near: '#4B2727',
  soft: '#D99A6C',
  light: '#FFDDAF',
};

export const gold: Tone = {
  sky: ['#1E4A48', '#4F6638', '#8A7A22'],
  far: '#6E6C28',
  middle: '#48562F',
  near: '#273F34',
  soft: '#BDB465',
  light: '#FFF3A6',
};

export const indigo: Tone = {
  sky: ['#262B55', '#454B7C', '#666CA0'],
  far: '#50568A',
  middle: '#3C4170',
  near: '#292E54',
  soft: '#9097C9',
  light: '#DCDFFA',
};

/** The service's own blue running into its own green. */
export const brand: Tone = {
  sky: ['#084A6A', '#0C6E80', '#17857A'],
  far: '#107278',
  middle: '#0A5863',
  near: '#073F4A',
  soft: '#66B9B8',
  light: '#BDF4E9',
};
