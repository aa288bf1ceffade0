namespace QvApiModels.Guild.Enums;

/// <summary>Whether a guild still exists, in a server's own records.</summary>
public enum GuildState
{
    OK = 0,
    DEL = 1,
}
