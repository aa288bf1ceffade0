namespace QvMetaTable.Defines;

/// <summary>Whether an event announces itself by a banner or only stands in the list.</summary>
public enum EventPopupType
{
    Banner = 0,
    List = 1,
}
