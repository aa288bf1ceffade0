namespace QvMetaTable.Defines;

/// <summary>Whether an item is shown as an icon, as a figure or as a stall.</summary>
public enum ItemDisplayType
{
    Default = 0,
    SpineSd = 1,
    SpineStall = 2,
}
