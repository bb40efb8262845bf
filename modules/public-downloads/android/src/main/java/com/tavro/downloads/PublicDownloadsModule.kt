package com.tavro.downloads

import android.app.DownloadManager
import android.content.ContentValues
import android.content.Context
import android.net.Uri
import android.os.Build
import android.os.Environment
import android.provider.MediaStore
import android.provider.MediaStore.MediaColumns
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.io.IOException
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext

/** Copies a private file to where the user's other applications find it. Needs no permission. */
class PublicDownloadsModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("PublicDownloads")

    AsyncFunction("save") Coroutine { uri: String, name: String, folder: String, mimeType: String ->
      val source = File(requireNotNull(Uri.parse(uri).path))
      withContext(Dispatchers.IO) {
        if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q) {
          saveToCollection(source, name, folder, mimeType)
        } else {
          saveToDownloadManager(source, name, folder, mimeType)
        }
      }
    }
  }

  // A pending entry is hidden from others, so nobody ever sees half a file.
  @android.annotation.TargetApi(Build.VERSION_CODES.Q)
  private fun saveToCollection(source: File, name: String, folder: String, mimeType: String) {
    val resolver = context.contentResolver
    val values = ContentValues().apply {
      put(MediaColumns.DISPLAY_NAME, name)
      put(MediaColumns.MIME_TYPE, mimeType)
      put(MediaColumns.RELATIVE_PATH, "${Environment.DIRECTORY_DOWNLOADS}/$folder")
      put(MediaColumns.IS_PENDING, 1)
    }
    val entry = resolver.insert(MediaStore.Downloads.EXTERNAL_CONTENT_URI, values)
      ?: throw IOException("The Download collection refused the file")
    try {
      val output = resolver.openOutputStream(entry) ?: throw IOException("The new entry can't be written")
      output.use { source.inputStream().use { input -> input.copyTo(output) } }
      resolver.update(entry, ContentValues().apply { put(MediaColumns.IS_PENDING, 0) }, null, null)
    } catch (error: Exception) {
      resolver.delete(entry, null, null)
      throw error
    }
  }

  // Before Android 10 there is no Download collection; the system's list of downloads takes its place.
  @Suppress("DEPRECATION")
  private fun saveToDownloadManager(source: File, name: String, folder: String, mimeType: String) {
    val downloads = context.getExternalFilesDir(Environment.DIRECTORY_DOWNLOADS)
      ?: throw IOException("The shared storage is not available")
    val copy = File(File(downloads, folder), name)
    try {
      source.copyTo(copy, overwrite = true)
      val manager = context.getSystemService(Context.DOWNLOAD_SERVICE) as DownloadManager
      manager.addCompletedDownload(name, name, true, mimeType, copy.path, copy.length(), true)
    } catch (error: Exception) {
      copy.delete()
      throw error
    }
  }
}
