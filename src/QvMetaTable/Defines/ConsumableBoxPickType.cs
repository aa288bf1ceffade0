namespace QvMetaTable.Defines;

/// <summary>How a box draws its contents; Restore puts the drawn entry back.</summary>
public enum ConsumableBoxPickType
{
    Fix = 0,
    RandomRestoreExtract = 1,
    RandomNonRestoreExtract = 2,
}
