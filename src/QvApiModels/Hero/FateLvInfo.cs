namespace QvApiModels.Hero;

public sealed class FateLvInfo
{
    public int Id { get; set; }
    public List<FateActivateInfo>? FateActivate { get; set; }
    public bool StateAble { get; set; }
    public bool RewardAble { get; set; }
}
