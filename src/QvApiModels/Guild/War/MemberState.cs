namespace QvApiModels.Guild.War;

public enum MemberState
{
    Undefined = 0,
    None = 1,
    Ready = 2,
    During = 3,
    RegenTime = 4,
}
