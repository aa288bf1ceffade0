namespace QvApiModels.Guild.Enums;

/// <summary>A guild's size.</summary>
public enum GuildGrade
{
    SMALL = 0,
    MIDDLE = 1,
    BIG = 2,
}
