namespace QvApiModels.Campaign.Admin;

/// <summary>Sent to the campaign service by an administration tool.</summary>
public sealed class PostClearedStageRequest
{
    public long UserId { get; set; }
    public int StageId { get; set; }
    public int MetaVersion { get; set; }
}
