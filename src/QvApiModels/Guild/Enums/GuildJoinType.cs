namespace QvApiModels.Guild.Enums;

public enum GuildJoinType
{
    AUTO = 0,
    GRANT = 1,
    INVITE = 2,
}
