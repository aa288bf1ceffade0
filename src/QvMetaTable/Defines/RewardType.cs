using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>What is given or paid.</summary>
[CsvLenient]
public enum RewardType
{
    Undefined = 0,
    Currency = 1,
    Item = 2,
    Hero = 3,
    UserExp = 4,
    Helper = 5,
    HeroCostume = 6,
}
