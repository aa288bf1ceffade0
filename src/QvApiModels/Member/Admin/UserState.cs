namespace QvApiModels.Member.Admin;

/// <summary>Travels in <see cref="UpdateUserStateRequest"/>.</summary>
public enum UserState
{
    Undefined = 0,
    REG = 1,
    OK = 2,
    DEL = 3,
    BAN = 4,
}
