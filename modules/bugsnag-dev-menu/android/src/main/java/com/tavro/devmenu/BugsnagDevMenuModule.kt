package com.tavro.devmenu

import android.os.Handler
import android.os.Looper
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class BugsnagDevMenuModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TavroBugsnagDevMenu")

    // Thrown inside the call, the exception would only be handed back to the script.
    Function("makeItCrash") {
      Handler(Looper.getMainLooper()).post {
        throw RuntimeException("Bugsnag integration: crash on the native side")
      }
    }
  }
}
