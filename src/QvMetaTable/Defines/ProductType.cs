using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>What a product grants.</summary>
[CsvLenient]
public enum ProductType
{
    Undefined = 0,
    Currency = 1,
    Item = 2,
    Helper = 3,
    AP = 4,
    Hero = 5,
    HeroCostume = 6,
}
