namespace QvApiModels.Guild.Raid;

/// <summary>Whether the boss can be attacked.</summary>
public enum RaidState
{
    Undefined = 0,
    Open = 1,
    Close = 2,
    Restrict = 3,
}
