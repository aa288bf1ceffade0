namespace QvApiModels.Advent;

public enum AdventState
{
    Undefined = 0,
    Invalid = 1,
    Prepare = 2,
    Season = 3,
    Reward = 4,
}
