namespace QvApiModels.Guild.Enums;

/// <summary>Master, officer or member.</summary>
public enum GuildUserGrade
{
    MANAGER = 0,
    COMMANDER = 1,
    CREW = 2,
}
