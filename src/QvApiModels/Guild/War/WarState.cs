namespace QvApiModels.Guild.War;

public enum WarState
{
    Undefined = 0,
    Matching = 1,
    Waiting = 2,
    DuringWar = 3,
    EndWar = 4,
    ShortFall = 5,
    MatchTimeOut = 6,
}
