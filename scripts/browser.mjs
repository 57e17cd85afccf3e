import { spawnSync } from 'node:child_process'

/** The path of an installed Chromium; nothing when there is none. */
export const findBrowser = () =>
  process.env.CHROMIUM || spawnSync('which', ['chromium', 'chromium-browser', 'google-chrome'], { encoding: 'utf8' }).stdout.split('\n')[0]
