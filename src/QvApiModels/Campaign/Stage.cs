namespace QvApiModels.Campaign;

public sealed class Stage
{
    public int StageId { get; set; }
    public string? StageNum { get; set; }
    public int NextStageId { get; set; }
}
