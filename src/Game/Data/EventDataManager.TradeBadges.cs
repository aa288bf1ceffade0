using Game.Services;
using QvEngine.Storage;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>A trade event reminds the player once a day, until they have looked at it. Days turn at the server's midnight.</content>
public sealed partial class EventDataManager
{
    private static readonly long EarliestSecond = (long)Util.ToUnixTimeSpan(DateTime.MinValue).TotalSeconds;
    private static readonly long LatestSecond = (long)Util.ToUnixTimeSpan(DateTime.MaxValue).TotalSeconds;

    private readonly List<SaveEventBadgeData> _saveTradeBadge = [];
    private readonly Dictionary<int, DateTime> _dicTradeBadge = [];

    private static string TradeBadgeKey => $"EventTradeBadge_2_{Managers.User.UserId}";

    public void LoadEventTradeBadge()
    {
        _dicTradeBadge.Clear();
        if (!Preferences.HasKey(TradeBadgeKey)) return;
        _saveTradeBadge.Clear();
        _saveTradeBadge.AddRange(StoredRecords.ReadList<SaveEventBadgeData>(TradeBadgeKey));
        foreach (var saved in _saveTradeBadge)
            if (saved.UnixTime >= EarliestSecond && saved.UnixTime <= LatestSecond) _dicTradeBadge.TryAdd(saved.MetaId, Util.ToUtcDateTimeSeconds(saved.UnixTime));
    }

    public void SaveEventTradeBadge() => StoredRecords.WriteList(TradeBadgeKey, _saveTradeBadge);

    public void AddEventTradeBadge(int metaId)
    {
        if (GetEventTradeBadge(metaId) != null) return;
        _dicTradeBadge.TryAdd(metaId, DateTime.MinValue);
        _saveTradeBadge.Add(new SaveEventBadgeData { MetaId = metaId });
        SaveEventTradeBadge();
        RefreshBadge();
    }

    public SaveEventBadgeData? GetEventTradeBadge(int metaId) => _saveTradeBadge.Find(saved => saved.MetaId == metaId);

    public bool ContainsKekEventTradeBadge(int metaId) => _dicTradeBadge.ContainsKey(metaId);

    /// <summary>Whether the player has not looked at the event today.</summary>
    public bool CheckEventTradeBadge(int metaId) => _dicTradeBadge.TryGetValue(metaId, out var seen) && !Util.IsSameDay(seen);

    /// <summary>The player looks at the event.</summary>
    public void UpdateEventTradeBadge(int metaId)
    {
        if (!CheckEventTradeBadge(metaId)) return;
        _dicTradeBadge[metaId] = Util.GetCurrentDateTime().Date;
        GetEventTradeBadge(metaId)?.UpdateDateTime();
        SaveEventTradeBadge();
        RefreshBadge();
    }

    public bool IsEventTradeBadge() => _dicTradeBadge.Keys.Any(id => HasEventId(EventPopupType.List, id) && CheckEventTradeBadge(id));

    public void ClearTradeBadge()
    {
        Preferences.DeleteKey(TradeBadgeKey);
        _saveTradeBadge.Clear();
        _dicTradeBadge.Clear();
    }
}
