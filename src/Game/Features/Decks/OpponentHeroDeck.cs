namespace Game.Features.Decks;

/// <summary>Another player with the troop to fight.</summary>
public sealed record OpponentHeroDeck(string Name, int ThumbnailId, int FrameId, int Power, IReadOnlyList<EnemyHeroAdapter> Heroes);
