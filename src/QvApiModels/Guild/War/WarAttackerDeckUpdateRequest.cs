namespace QvApiModels.Guild.War;

/// <summary>The team chosen against a defender. The client keeps it until the battle starts.</summary>
public sealed class WarAttackerDeckUpdateRequest
{
    public long OpponentUserId { get; set; }
    public Deck? Deck { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }
}
