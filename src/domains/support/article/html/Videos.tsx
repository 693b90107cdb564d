/*
 * Plays the Vimeo and YouTube videos of an article in web views and tells `onPlay` the address of
 * a video when it starts. For Vimeo, a touch on the frame counts as the start. For YouTube, a
 * script in a small page listens to the player and posts a message to the app. Both web views
 * leave out the auth token.
 */
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { buildSettings } from '@/core/buildSettings';
import { WebView } from '@/components/web-view';
import { vimeoPage, youtubePage, youtubePlayer } from './htmlRules';

type Props = { id: string; onPlay: (url: string) => void };

/** A video over the full width. The margin has its own view, since phones would subtract it from the width. */
const Frame = ({ children, onTouchStart }: { children: ReactNode; onTouchStart?: () => void }) => (
  <View style={{ marginVertical: 8 }} onTouchStart={onTouchStart}>
    <View style={{ aspectRatio: 16 / 9, overflow: 'hidden' }}>{children}</View>
  </View>
);

export function Vimeo({ id, onPlay }: Props) {
  const uri = vimeoPage(id);
  return (
    <Frame onTouchStart={() => onPlay(uri)}>
      <WebView
        includeAuthToken={false}
        source={{ uri, headers: { origin: buildSettings.websiteUrl, referer: buildSettings.websiteUrl } }}
      />
    </Frame>
  );
}

/** Posts a message when the player in the page starts. */
const WATCH_PLAYER = `
const player = document.querySelector('iframe');
addEventListener('message', ({ source, data }) => {
  if (source !== player.contentWindow || typeof data !== 'string') return;
  try {
    if (JSON.parse(data).info?.playerState === 1) ReactNativeWebView.postMessage('playing');
  } catch {}
});
player.addEventListener('load', () => player.contentWindow.postMessage('{"event":"listening"}', '*'));
`;

/**
 * The script has to follow the iframe, since it looks for it as soon as it runs. Each `&` of the
 * address is written as `&amp;` because it stands in an HTML attribute.
 */
const playerPage = (id: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { margin: 0; width: 100%; height: 100%; border: 0; background: #000 }</style>
<iframe src="${youtubePlayer(id).replaceAll('&', '&amp;')}" allow="autoplay; encrypted-media; fullscreen" allowfullscreen></iframe>
<script>${WATCH_PLAYER}</script>`;

export function Youtube({ id, onPlay }: Props) {
  const hasPlayed = useRef(false);
  return (
    <Frame>
      <WebView
        includeAuthToken={false}
        source={{ html: playerPage(id), baseUrl: buildSettings.websiteUrl }}
        onMessage={({ nativeEvent: { data } }) => {
          // The player can report that it plays again, for example after a pause. Only the first
          // time per mount is passed on, and a ref remembers it without drawing again.
          if (data !== 'playing' || hasPlayed.current) return;
          hasPlayed.current = true;
          onPlay(youtubePage(id));
        }}
      />
    </Frame>
  );
}
