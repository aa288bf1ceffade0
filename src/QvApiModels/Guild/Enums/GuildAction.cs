namespace QvApiModels.Guild.Enums;

public enum GuildAction
{
    CREATE = 0,
    MERGE = 1,
    MERGED = 2,
    DESTROY = 3,
}
