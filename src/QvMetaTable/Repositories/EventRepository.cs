using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The events.</summary>
public sealed class EventRepository : QvDictRepository<EventData, int>
{
    private Dictionary<EventPopupType, List<int>> _idsByPopupType = [];
    private IReadOnlyList<EventData> _values = [];

    public override string TableFileName => "event_data";

    protected override int KeySelector(EventData row) => row.Id;

    /// <summary>All rows of the file.</summary>
    public IReadOnlyList<EventData> GetList() => _values;

    /// <summary>The first event of a kind.</summary>
    public EventData? GetEventData(EventType type) => GetValues().FirstOrDefault(row => row.EventType == type);

    /// <summary>The event whose rows in the tables of its kind have this group number.</summary>
    public EventData? GetEventData(EventType type, int groupNum) =>
        GetValues().FirstOrDefault(row => row.EventType == type && row.GroupNum == groupNum);

    /// <summary>How the events of a kind are shown. Unknown ones stand in the list of events.</summary>
    public EventPopupType GetPopupType(EventType type) => GetEventData(type) is { } row ? row.EventPopupType : EventPopupType.List;

    public EventPopupType GetPopupType(int metaId) => Get(metaId) is { } row ? row.EventPopupType : EventPopupType.List;

    /// <summary>The events that are shown in this way, or null when there are none.</summary>
    public IReadOnlyList<int>? GetIdsByPopupType(EventPopupType type) => _idsByPopupType.GetValueOrDefault(type);

    protected override void Postprocess(IReadOnlyList<EventData> loaded)
    {
        base.Postprocess(loaded);
        _values = loaded;
        _idsByPopupType = Rows.GroupBy(row => row.EventPopupType).ToDictionary(group => group.Key, group => group.Select(row => row.Id).ToList());
    }
}
