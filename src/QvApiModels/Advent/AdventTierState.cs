namespace QvApiModels.Advent;

public enum AdventTierState
{
    Undefined = 0,
    Participation = 1,
    Complete = 2,
}
