namespace QvApiModels.Guild.Enums;

/// <summary>What happened to a whole guild, in a server's own records.</summary>
public enum GuildAction
{
    CREATE = 0,
    MERGE = 1,
    MERGED = 2,
    DESTROY = 3,
}
