namespace QvApiModels.Common;

public sealed class RewardExp
{
    public int PrevLevel;
    public int CurrentLevel;
    public long RemainAmount;
    public long IncreaseAmount;
}
