namespace QvApiModels.Member;

public sealed class Insignia : DefaultInsignia
{
    public List<int>? UnlockedThumbnailMetaIds { get; set; }
    public List<int>? UnlockedFrameMetaIds { get; set; }
    public List<int>? UnlockedTitleMetaIds { get; set; }
    public List<int>? UnlockedFlagMetaIds { get; set; }
}
