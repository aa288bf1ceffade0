using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The events.</summary>
public sealed class EventRepository : QvDictRepository<EventData, int>
{
    public override string TableFileName => "event_data";

    protected override int KeySelector(EventData row) => row.Id;
}
