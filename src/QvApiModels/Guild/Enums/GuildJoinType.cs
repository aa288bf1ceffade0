namespace QvApiModels.Guild.Enums;

/// <summary>How a guild admits members: at once, after approval, or by invitation.</summary>
public enum GuildJoinType
{
    AUTO = 0,
    GRANT = 1,
    INVITE = 2,
}
