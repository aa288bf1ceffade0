namespace QvMetaTable.Defines;

/// <summary>How often action points are refilled.</summary>
public enum ApChargeType
{
    Default = 0,
    Daily = 1,
    Weekly = 2,
    Monthly = 3,
}
