namespace QvApiModels.Common;

/// <summary>What a reward did to the player's experience and level.</summary>
public sealed class RewardExp
{
    public int PrevLevel;
    public int CurrentLevel;
    public long RemainAmount;
    public long IncreaseAmount;
}
