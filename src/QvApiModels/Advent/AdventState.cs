namespace QvApiModels.Advent;

/// <summary>The phase of an advent: scouting quests, the season itself, then its rewards.</summary>
public enum AdventState
{
    Undefined = 0,
    Invalid = 1,
    Prepare = 2,
    Season = 3,
    Reward = 4,
}
