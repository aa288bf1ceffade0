namespace Game.Platform.StandIn;

/// <summary>An alarm that waits for its time.</summary>
/// <param name="Id">A later alarm of the same id takes its place.</param>
/// <param name="DueAt">Unix milliseconds by the computer's clock.</param>
/// <param name="Message">JSON with "title" and "content".</param>
internal sealed record Alarm(int Id, long DueAt, string Message);
