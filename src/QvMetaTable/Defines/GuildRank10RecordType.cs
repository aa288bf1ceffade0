namespace QvMetaTable.Defines;

/// <summary>The contest whose record counts towards the guild ranking.</summary>
public enum GuildRank10RecordType
{
    GuildWar = 0,
    GuildRaid = 1,
}
