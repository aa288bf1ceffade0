namespace QvApiModels.ChallengeTower;

/// <summary>The player's stars and best score on one floor.</summary>
public sealed class Stage
{
    public int StageId { get; set; }
    public int StageNum { get; set; }
    public int NextStageId { get; set; }
    public bool Condition1Cleared { get; set; }
    public bool Condition2Cleared { get; set; }
    public bool Condition3Cleared { get; set; }
    public uint MaxScore { get; set; }
}
