namespace Game.Data;

/// <summary>How far the player has come on the road.</summary>
public sealed partial class CampaignDataManager
{
    public int CurrentChapter => 0;
}
