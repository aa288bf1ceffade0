namespace QvMetaTable.Defines;

/// <summary>Whether goods of the advent shop are shown as an icon or as a figure.</summary>
public enum AdventGoodsDisplayType
{
    Default = 0,
    SpineSd = 1,
}
