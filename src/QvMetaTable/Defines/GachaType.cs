namespace QvMetaTable.Defines;

/// <summary>The kinds of hero and helper draws.</summary>
public enum GachaType
{
    Normal = 0,
    High = 1,
    Event = 2,
    Pickup = 3,
}
