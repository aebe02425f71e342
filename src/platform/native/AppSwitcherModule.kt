package com.flybrevan.mobile

import android.view.WindowManager.LayoutParams.FLAG_SECURE
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Hides the app's screen in the app switcher. `expo-screen-capture` can do this, too, but it also listens for screenshots in the
 * whole app. Android 14 and later would tell travellers that the app has detected their screenshot of a boarding pass.
 */
class AppSwitcherModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppSwitcherModule")

    AsyncFunction("setHidden") { isHidden: Boolean ->
      val window = appContext.throwingActivity.window
      if (isHidden) window.addFlags(FLAG_SECURE) else window.clearFlags(FLAG_SECURE)
    }.runOnQueue(Queues.MAIN)
  }
}
