namespace QvApiModels.Guild.Raid;

public enum RaidState
{
    Undefined = 0,
    Open = 1,
    Close = 2,
    Restrict = 3,
}
