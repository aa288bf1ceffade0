namespace QvApiModels.Advent.Admin;

/// <summary>Data of the advent service as an administration tool sees it.</summary>
public sealed class AdminAdventField
{
    public AdminAdventMonster? RaidStage { get; set; }
    public List<int>? EliteStages { get; set; }
    public List<int>? NormalStages { get; set; }
    public List<int>? ClearStages { get; set; }
}
