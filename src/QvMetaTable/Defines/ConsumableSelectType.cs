namespace QvMetaTable.Defines;

/// <summary>What lies in a box.</summary>
public enum ConsumableSelectType
{
    Hero = 0,
    Item = 1,
    Currency = 2,
    Helper = 3,
    HeroCostume = 4,
    UserFlag = 5,
    UserTitle = 6,
    UserFrame = 7,
}
