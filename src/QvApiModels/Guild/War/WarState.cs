namespace QvApiModels.Guild.War;

/// <summary>Where the player's guild is in the war's cycle.</summary>
public enum WarState
{
    Undefined = 0,
    Matching = 1,

    /// <summary>Matched; the fighting has not begun.</summary>
    Waiting = 2,

    DuringWar = 3,
    EndWar = 4,

    /// <summary>No war for this guild this time.</summary>
    ShortFall = 5,

    MatchTimeOut = 6,
}
