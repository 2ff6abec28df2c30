/*
 * Answers every feed request after a short wait with the first canned entries, ten at most,
 * whatever page or start date was asked for.
 */
import { wait } from '@core/helpers/wait';
import { cannedFeed } from './cannedFeed';
import type { NewsfeedApi } from './newsfeedApi';

const PAGE_SIZE = 10;

export const newsfeedApiMock: NewsfeedApi = {
  async feed() {
    await wait(100);
    return cannedFeed.slice(0, PAGE_SIZE);
  },
};
