namespace QvApiModels.Guild.Enums;

public enum GuildUserGrade
{
    MANAGER = 0,
    COMMANDER = 1,
    CREW = 2,
}
