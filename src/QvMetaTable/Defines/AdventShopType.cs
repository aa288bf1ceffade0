namespace QvMetaTable.Defines;

/// <summary>Whether an advent shop is always open or belongs to one season.</summary>
public enum AdventShopType
{
    Default = 0,
    Advent = 1,
}
