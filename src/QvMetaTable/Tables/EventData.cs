using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An event. Its type and group number lead to its rows in the tables of that type.</summary>
[CsvObject]
public sealed class EventData
{
    public int Id { get; init; }
    public EventPopupType EventPopupType { get; init; }
    public EventCategory EventCategory { get; init; }
    public EventType EventType { get; init; }
    public EventContentsType EventContentsType { get; init; }

    /// <summary>The number under which the tables of the event's type hold its rows.</summary>
    public int GroupNum { get; init; }
    public int OrderNum { get; init; }
    [DownloadName("event/{0}")] public string? TabBannerImage { get; init; }
    [DownloadName("event/{0}")] public string? SideIconImage { get; init; }
    [DownloadName("event/{0}")] public string? ImageResource1 { get; init; }
    [DownloadName("event/{0}")] public string? ImageResource2 { get; init; }
    [Shortcut] public string? ShortCutContents { get; init; }
    [Shortcut] public string? ShortCutPackage { get; init; }
    [RowKey("package_shop_data")] public int PackageShopId { get; init; }
    [RowKey("event_trade_shop_data.GroupNum")] public int TradeShopGroupNum { get; init; }
    [RowKey("event_episode_group_data.GroupNum")] public int EventEpisodeGroupNum { get; init; }

    /// <summary>Of the ribbon that bears the name: that of the event's scene.</summary>
    public ColorType RibbonColor { get; init; }
    [StringKey] public string? StrName { get; init; }
    public QuestObject QuestObject { get; init; }
    public bool CanInfoButton { get; init; }

    /// <summary>The account's day, from 0, on which the server first shows the event.</summary>
    public int FromDay { get; init; }

    /// <summary>The event starts over after so many days, whole weeks on a Monday. With 0 it runs once for each account.</summary>
    public int CycleDays { get; init; }

    /// <summary>The length of a run; 0 for the whole cycle, or for no end.</summary>
    public int OpenDays { get; init; }

    /// <summary>So many days of a run count deeds and scores, and the rest is for trading and collecting; 0 for all.</summary>
    public int MissionDays { get; init; }
}
