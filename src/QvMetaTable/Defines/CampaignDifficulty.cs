namespace QvMetaTable.Defines;

/// <summary>The difficulty of a campaign chapter; Story stages only tell the story.</summary>
public enum CampaignDifficulty
{
    Easy = 0,
    Normal = 1,
    Hard = 2,
    Story = 3,
}
