namespace QvApiModels.Guild.Enums;

public enum GuildState
{
    OK = 0,
    DEL = 1,
}
