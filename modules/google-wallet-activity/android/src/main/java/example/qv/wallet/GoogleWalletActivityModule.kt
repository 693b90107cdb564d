package example.qv.wallet

import android.app.Activity
import android.content.Intent
import android.content.pm.PackageManager
import android.os.SystemClock
import android.view.WindowManager.LayoutParams.FLAG_SECURE
import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.lang.ref.WeakReference

private const val GOOGLE_WALLET = "com.google.android.apps.walletnfcrel"

/** The Android side of `phone-wallets`, `web-storage`, `screen-capture` and `clock` in `src/core/platform`. */
class GoogleWalletActivityModule : Module() {
  /** The activity that Google Wallet started. Another one may be in front when the app answers. */
  private var asking = WeakReference<Activity>(null)

  override fun definition() = ModuleDefinition {
    Name("GoogleWalletActivityModule")

    Function("isGoogleWalletInstalled") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      try {
        context.packageManager.getPackageInfo(GOOGLE_WALLET, 0)
        true
      } catch (_: PackageManager.NameNotFoundException) {
        false
      }
    }

    // Unlike the other clocks, this one can't be set, and goes on while the phone sleeps.
    Function("elapsedRealtime") { SystemClock.elapsedRealtime() }

    // The main thread gets to this only after a new activity has come to the front.
    AsyncFunction("getLaunch") {
      val activity = appContext.throwingActivity
      asking = WeakReference(activity)
      mapOf(
        "action" to activity.intent.action,
        "caller" to activity.callingPackage,
        "token" to activity.intent.getStringExtra(Intent.EXTRA_TEXT)
      )
    }.runOnQueue(Queues.MAIN)

    // Google Wallet reads the result when the activity finishes.
    AsyncFunction("setActivationCode") { code: String ->
      val answer = Intent()
        .putExtra("BANKING_APP_ACTIVATION_RESPONSE", "approved")
        .putExtra("BANKING_APP_ACTIVATION_CODE", code)
      asking.get()?.setResult(Activity.RESULT_OK, answer)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("finish") {
      asking.get()?.finish()
    }.runOnQueue(Queues.MAIN)

    // Android's web views keep what pages store, even in private mode.
    AsyncFunction("clearWebStorage") {
      WebStorage.getInstance().deleteAllData()
      // Android writes deleted cookies to the disk only after some time.
      CookieManager.getInstance().flush()
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("forbidCapture") { isForbidden: Boolean ->
      appContext.throwingActivity.window.setFlags(if (isForbidden) FLAG_SECURE else 0, FLAG_SECURE)
    }.runOnQueue(Queues.MAIN)
  }
}
