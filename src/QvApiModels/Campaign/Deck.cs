using QvApiModels.Common;

namespace QvApiModels.Campaign;

/// <summary>A team for the campaign.</summary>
public sealed class Deck : IDeck
{
    public string? Name { get; set; }

    /// <summary>Inventory slots by place in the team; 0 leaves a place empty.</summary>
    public List<long>? HeroIds { get; set; }

    public int HelperId { get; set; }
}
