package ch.velun.bewegung

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import com.google.android.gms.location.ActivityRecognitionResult
import com.google.android.gms.location.DetectedActivity

data class Erkannt(val art: String, val sicherheit: Int, val zeit: Long)

/** Keeps what the phone has recognised last. */
class Empfang : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) {
    val ergebnis = ActivityRecognitionResult.extractResult(intent) ?: return
    val erkannt = ergebnis.mostProbableActivity
    val art = art(erkannt.type) ?: return
    letzte = Erkannt(art, erkannt.confidence, ergebnis.time)
  }

  /** A phone that is merely turned in the hand tells nothing. */
  private fun art(typ: Int): String? = when (typ) {
    DetectedActivity.STILL -> "steht"
    DetectedActivity.ON_FOOT, DetectedActivity.WALKING, DetectedActivity.RUNNING -> "zu_fuss"
    DetectedActivity.ON_BICYCLE -> "velo"
    DetectedActivity.IN_VEHICLE -> "fahrzeug"
    else -> null
  }

  companion object {
    @Volatile var letzte: Erkannt? = null
  }
}
