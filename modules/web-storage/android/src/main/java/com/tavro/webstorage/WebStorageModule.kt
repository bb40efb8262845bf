package com.tavro.webstorage

import android.os.Handler
import android.os.Looper
import android.webkit.WebStorage
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What embedded pages keep in local storage and databases. The web views of the whole application share it. */
class WebStorageModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TavroWebStorage")

    Function("clear") {
      Handler(Looper.getMainLooper()).post { WebStorage.getInstance().deleteAllData() }
    }
  }
}
