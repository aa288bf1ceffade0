namespace QvMetaTable.Defines;

/// <summary>The difficulty of a guild raid boss.</summary>
public enum GuildRaidDifficulty
{
    Easy = 0,
    Normal = 1,
    Hard = 2,
}
