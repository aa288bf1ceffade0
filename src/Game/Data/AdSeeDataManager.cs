namespace Game.Data;

/// <summary>Rewards for adverts.</summary>
public sealed partial class AdSeeDataManager
{
}
