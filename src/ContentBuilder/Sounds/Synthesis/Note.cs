namespace ContentBuilder.Sounds.Synthesis;

/// <summary>One thing that is played.</summary>
/// <param name="Time">Seconds from the start.</param>
/// <param name="Held">Seconds until it is let go.</param>
/// <param name="Pan">From -1, left, to 1.</param>
/// <param name="Room">How much of it the room throws back.</param>
internal readonly record struct Note(Instrument Instrument, float Pitch, double Time, float Held, float Level, float Pan, float Room);
