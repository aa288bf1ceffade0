namespace QvApiModels.Guild.Enums;

/// <summary>What became of an application, in a server's own records.</summary>
public enum GuildJoinState
{
    WAIT = 0,
    DONE = 1,
    REJECT = 2,
    CANCEL = 3,
}
