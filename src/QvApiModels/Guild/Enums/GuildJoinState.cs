namespace QvApiModels.Guild.Enums;

public enum GuildJoinState
{
    WAIT = 0,
    DONE = 1,
    REJECT = 2,
    CANCEL = 3,
}
