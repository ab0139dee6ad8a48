/*
 * Checks that a mounted, unpaused video is played once more when the app becomes active.
 */
import { render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { AppState } from 'react-native';

import { VideoPlayer } from './VideoPlayer';

it('plays on when she is back in the app, as the kit has paused it', async () => {
  const play = jest.spyOn(useVideoPlayer(''), 'play');
  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(<VideoPlayer uri="banner.mp4" />);

  // Mounting has already played the video, and that call must not count.
  play.mockClear();
  listen.mock.calls.forEach(([, report]) => report('active'));
  expect(play).toHaveBeenCalledTimes(1);
});
