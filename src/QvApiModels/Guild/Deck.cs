using QvApiModels.Common;

namespace QvApiModels.Guild;

/// <summary>A team for raid, war or duel.</summary>
public sealed class Deck : IDeck
{
    public string? Name { get; set; }

    /// <summary>Inventory slots by place in the team; 0 leaves a place empty.</summary>
    public List<long>? HeroIds { get; set; }

    public int HelperId { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
