import { writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { AndroidConfig, type ConfigPlugin, withDangerousMod, withMainApplication } from 'expo/config-plugins';

/**
 * The web view's package gives the camera to every page and frame that asks, once the app has the permission. Setting
 * some props makes the package replace the client that decides, so this one is put back after each update. That is also
 * before the first page loads.
 */
const webViews = (appPackage: string) => `package ${appPackage}

import android.graphics.Bitmap
import android.webkit.PermissionRequest
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewWrapper

private class Client(webView: RNCWebView) : RNCWebChromeClient(webView) {
  override fun onPermissionRequest(request: PermissionRequest) = request.deny()

  // As in the package. Otherwise Android draws a large symbol over each video.
  override fun getDefaultVideoPoster(): Bitmap = Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888)
}

private class Manager : RNCWebViewManager() {
  override fun onAfterUpdateTransaction(view: RNCWebViewWrapper) {
    view.webView.webChromeClient = Client(view.webView)
    super.onAfterUpdateTransaction(view)
  }
}

class WebViewsWithoutCamera : ReactPackage {
  override fun createViewManagers(
    reactContext: ReactApplicationContext
  ): List<ViewManager<in Nothing, in Nothing>> = listOf(Manager())
}
`;

/** Keeps the camera, and whatever else a page may ask for, from all web pages in the Android app. */
const withoutWebCamera: ConfigPlugin = (config) => {
  config = withMainApplication(config, (config) => {
    const file = config.modResults;
    const packages = 'PackageList(this).packages.apply {\n';
    if (!file.contents.includes(packages)) throw new Error(`The native project has no longer: ${packages}`);
    // React Native takes the last view that is registered under a name.
    file.contents = file.contents.replace(packages, `${packages}          add(WebViewsWithoutCamera())\n`);
    return config;
  });
  return withDangerousMod(config, [
    'android',
    async (config) => {
      const { path } = await AndroidConfig.Paths.getMainApplicationAsync(config.modRequest.projectRoot);
      writeFileSync(join(dirname(path), 'WebViewsWithoutCamera.kt'), webViews(config.android!.package!));
      return config;
    },
  ]);
};

export default withoutWebCamera;
