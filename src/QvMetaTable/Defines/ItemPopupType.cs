namespace QvMetaTable.Defines;

/// <summary>The popup that a tap on an item opens.</summary>
public enum ItemPopupType
{
    Normal = 0,
    Use = 1,
    ConsumableSelectBox = 2,
    ConsumableBox = 3,
    FastAutoReward = 4,
}
