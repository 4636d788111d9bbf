package ch.velun.bewegung

import android.annotation.SuppressLint
import android.app.PendingIntent
import android.content.Context
import android.content.Intent
import android.os.Build
import com.google.android.gms.location.ActivityRecognition
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Tells how the phone is on its way: standing, on foot, by bicycle or in something that drives. */
class Bewegungsmodul : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  // The app asks for the permission before it starts this.
  @SuppressLint("MissingPermission")
  override fun definition() = ModuleDefinition {
    Name("VelunBewegung")

    Function("letzte") {
      Empfang.letzte?.let { mapOf("art" to it.art, "sicherheit" to it.sicherheit, "zeit" to it.zeit.toDouble()) }
    }

    AsyncFunction("starten") { alleMs: Double, antwort: Promise ->
      ActivityRecognition.getClient(context)
        .requestActivityUpdates(alleMs.toLong(), auftrag())
        .addOnSuccessListener { antwort.resolve(null) }
        .addOnFailureListener { antwort.reject("ERR_BEWEGUNG", it.message, it) }
    }

    AsyncFunction("stoppen") { antwort: Promise ->
      Empfang.letzte = null
      ActivityRecognition.getClient(context)
        .removeActivityUpdates(auftrag())
        .addOnSuccessListener { antwort.resolve(null) }
        .addOnFailureListener { antwort.reject("ERR_BEWEGUNG", it.message, it) }
    }
  }

  /** The service writes what it has recognised into it, so it has to be changeable. */
  private fun auftrag(): PendingIntent {
    val aenderbar = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) PendingIntent.FLAG_MUTABLE else 0
    return PendingIntent.getBroadcast(
      context, 0, Intent(context, Empfang::class.java), PendingIntent.FLAG_UPDATE_CURRENT or aenderbar
    )
  }
}
