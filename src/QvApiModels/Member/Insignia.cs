namespace QvApiModels.Member;

/// <summary>How a player appears, and all that they may choose from.</summary>
public sealed class Insignia : DefaultInsignia
{
    public List<int>? UnlockedThumbnailMetaIds { get; set; }
    public List<int>? UnlockedFrameMetaIds { get; set; }
    public List<int>? UnlockedTitleMetaIds { get; set; }
    public List<int>? UnlockedFlagMetaIds { get; set; }
}
