/*
 * Order is stored as given, not worked out from StageId or ClearAt, so whoever fills the rows must
 * keep them consistent.
 */
namespace QvApiModels.Campaign;

/// <summary>One row of the campaign's ranking.</summary>
public sealed class Rank
{
    public long UserId { get; set; }
    public int Order { get; set; }
    public int StageId { get; set; }
    public long ClearAt { get; set; }
    public string? Nickname { get; set; }
    public int ProfileMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int TitleMetaId { get; set; }
}
