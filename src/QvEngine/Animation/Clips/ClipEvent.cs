namespace QvEngine.Animation.Clips;

/// <summary>A method that a clip calls by its name at a time, with a whole number, a text or nothing.</summary>
public sealed record ClipEvent(float Time, string Method, object? Argument, Reach Reach);
