namespace QvApiModels.Guild.Enums;

public enum GuildInviteState
{
    WAIT1 = 0,
    WAIT2 = 1,
    DONE = 2,
    REJECT = 3,
    CANCEL = 4,
}
