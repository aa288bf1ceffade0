namespace QvMetaTable.Defines;

/// <summary>What an expedition brings home.</summary>
public enum ExpeditionRewardType
{
    Item = 0,
    Currency = 1,
    Hero = 2,
    Helper = 3,
    HeroCostume = 4,
    UserFlag = 5,
    UserTitle = 6,
    UserFrame = 7,
}
