namespace QvApiModels.Guild.Enums;

public enum GuildGrade
{
    SMALL = 0,
    MIDDLE = 1,
    BIG = 2,
}
