namespace QvEngine.Animation.Clips;

/// <summary>
/// What a clip changes of one object, which is named by its path below the player's object. It has either keys with numbers, or values
/// that hold from their times on.
/// </summary>
internal sealed record ClipTrack(string Path, string Property, KeyTrack? Numbers, float[] Times, string[] Values);
