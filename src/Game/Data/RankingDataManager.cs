namespace Game.Data;

/// <summary>The rankings.</summary>
public sealed partial class RankingDataManager
{
}
