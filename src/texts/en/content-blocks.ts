export const contentBlocks = {
  countdownTimer: { days: 'Days', hours: 'Hours', min: 'Min', sec: 'Sec' },
  video: { play: 'Play video', pause: 'Pause video' },
};
