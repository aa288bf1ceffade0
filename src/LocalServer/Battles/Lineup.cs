namespace LocalServer.Battles;

/// <summary>A deck. Every mode has a record of its own for it on the wire, all of this shape.</summary>
/// <param name="HeroIds">Slot ids by position; 0 for an empty one.</param>
internal sealed record Lineup(string? Name, List<long>? HeroIds, int HelperId);
