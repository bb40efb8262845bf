package com.tavro.player

import android.content.Context
import android.os.PowerManager
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.facebook.react.jstasks.HeadlessJsTaskContext

/** Registered in src/platform/backgroundPlayer/index.ts. */
private const val TASK_NAME = "BackgroundPlayerAwake"

/** Longer than a query's deadline and the wait before its next attempt. */
private const val AWAKE_MS = 45_000L

/**
 * Lets the script fetch a page or a fresh address with the screen off. A failed track gives up the player's own
 * wake lock, and the timers behind a request's deadline and retries run only while a headless task does.
 */
internal class ScriptWaker(private val context: ReactContext) {
  private val wakeLock = (context.getSystemService(Context.POWER_SERVICE) as PowerManager)
    .newWakeLock(PowerManager.PARTIAL_WAKE_LOCK, "tavro:player")
    .apply { setReferenceCounted(false) }

  /** On the main thread only. Lock and task end by themselves. */
  fun stayAwake() {
    if (!context.hasActiveReactInstance()) return
    wakeLock.acquire(AWAKE_MS)
    HeadlessJsTaskContext.getInstance(context).startTask(HeadlessJsTaskConfig(TASK_NAME, Arguments.createMap(), AWAKE_MS, true))
  }
}
