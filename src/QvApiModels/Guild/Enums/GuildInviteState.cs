namespace QvApiModels.Guild.Enums;

/// <summary>What became of an invitation, in a server's own records.</summary>
public enum GuildInviteState
{
    WAIT1 = 0,
    WAIT2 = 1,
    DONE = 2,
    REJECT = 3,
    CANCEL = 4,
}
