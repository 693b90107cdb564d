import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, useColorScheme, View, type StyleProp, type ViewStyle } from 'react-native';
import { PlatformWebView, type PlatformWebViewHandle } from '@/core/platform/webview';
import { buildSettings } from '@/core/buildSettings';
import { LoadingAnimation } from '@/components/loading';
import { NetworkError } from '@/components/response-handler';
import { randomKey } from '@/core/randomKey';
import { cardPage, VENDOR } from './cardPage';
import { cardPageColors } from './cardPageColors';

export const TEST = { PAGE: 'card-page' };

export const SpreedlyEnv = { Dev: 'dev', Prod: 'prod' } as const;
export const Mode = { light: 'light', dark: 'dark', system: 'system' } as const;

/** The vendor's description of a card that was entered. */
export type SpreedlyCard = {
  card_type: string;
  last_four_digits: string;
  month: number;
  year: number;
  fingerprint: string;
};

export type SpreedlyResponse = { token: string; spreedlyResponse: SpreedlyCard; saveCardDetails: boolean };

type Props = {
  onSpreedlyResponse: (response: SpreedlyResponse) => void;
  spreedlyEnv?: (typeof SpreedlyEnv)[keyof typeof SpreedlyEnv];
  showSaveCardDetails?: boolean;
  colorScheme?: keyof typeof Mode;
  buttonLabel?: string;
  /** The web page gets the same background colour. */
  webviewStyle?: StyleProp<ViewStyle>;
  webviewContainerStyle?: StyleProp<ViewStyle>;
};

function parse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** A web page on which the customer enters a debit card. The app receives a token, never the card's number or code. */
export function MobileSpreedlyTokenisationComponent({
  onSpreedlyResponse,
  spreedlyEnv,
  showSaveCardDetails = false,
  colorScheme = Mode.system,
  buttonLabel,
  webviewStyle,
  webviewContainerStyle,
}: Props) {
  const view = useRef<PlatformWebViewHandle>(null);
  const [height, setHeight] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const isReady = height > 0;

  const deviceMode = useColorScheme() === 'dark' ? Mode.dark : Mode.light;
  const modeColors = cardPageColors[colorScheme === Mode.system ? deviceMode : colorScheme];
  const page = (StyleSheet.flatten(webviewStyle)?.backgroundColor as string) ?? modeColors.page;
  const colors = { ...modeColors, page };
  const [{ pageKey, firstColors }] = useState(() => ({ pageKey: randomKey(), firstColors: colors }));
  const html = useMemo(
    () =>
      cardPage({
        pageKey,
        environmentKey: spreedlyEnv === SpreedlyEnv.Prod ? buildSettings.cardKey : buildSettings.cardTestKey,
        colors: firstColors,
        buttonLabel: buttonLabel || 'Continue',
        showSaveCardDetails,
      }),
    [pageKey, spreedlyEnv, firstColors, buttonLabel, showSaveCardDetails],
  );

  // New colours are painted over the old ones, since reloading the page would lose what has been typed.
  const paint = `window.paint?.(${JSON.stringify(colors)}); true;`;
  useEffect(() => view.current?.injectJavaScript(paint), [paint]);

  useEffect(() => {
    if (isReady || hasFailed) return undefined;
    const timer = setTimeout(() => setFailed(true), buildSettings.requestLimit);
    return () => clearTimeout(timer);
  }, [isReady, hasFailed]);

  const onMessage = (text: string) => {
    const message = parse(text);
    // On phones, frames inside the page could send messages too.
    if (message?.key !== pageKey) return;
    if (message.type === 'resize') setHeight(message.data.height);
    if (message.type === 'unavailable') setFailed(true);
    if (message.type === 'token-created') onSpreedlyResponse(message.data);
  };

  if (hasFailed) return <NetworkError onTryAgain={() => setFailed(false)} />;
  return (
    <View style={!isReady && styles.waiting}>
      {!isReady && <LoadingAnimation />}
      <View style={[styles.page, { height }, webviewContainerStyle]}>
        <PlatformWebView
          ref={view}
          testID={TEST.PAGE}
          source={{ html, baseUrl: '' }}
          incognito
          webviewDebuggingEnabled={__DEV__}
          originWhitelist={['*']}
          // The page can't navigate: only the vendor's fields load, in frames inside it.
          onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:') || url.startsWith(`${VENDOR}/`)}
          injectedJavaScript={paint}
          onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
          onError={() => {
            setHeight(0);
            setFailed(true);
          }}
          style={webviewStyle}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center' },
  // Full width from the start, since the height of the page depends on it.
  page: { alignSelf: 'stretch' },
});
