namespace QvApiModels.League.TopHonor;

public enum TopHonorReward
{
    Undefined = 0,
    League = 1,
    Vote = 2,
    Tournament = 3,
    Guild = 4,
}
