namespace QvApiModels.Guild.Enums;

/// <summary>What an entry of a guild's log is about.</summary>
public enum GuildLogAction
{
    CREATE = 0,
    DESTROY = 1,
    MODIFY = 2,
    GRADE = 3,
    AUTO = 4,
    WAIT = 5,
    ACCEPT = 6,
    REJECT = 7,
    CANCEL = 8,
    WITHDRAW = 9,
    KICK = 10,
}
