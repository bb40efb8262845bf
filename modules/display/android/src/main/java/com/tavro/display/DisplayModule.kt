package com.tavro.display

import android.content.res.Resources
import android.util.DisplayMetrics
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** React Native knows the screen's current density only, not the one it has without the user's "Display size". */
class DisplayModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TavroDisplay")

    Constant("displayScale") {
      Resources.getSystem().displayMetrics.densityDpi.toDouble() / DisplayMetrics.DENSITY_DEVICE_STABLE
    }
  }
}
