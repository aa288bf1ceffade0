using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The missions of plain events.</summary>
public sealed class EventContentsRepository : QvDictRepository<EventContentsData, int>
{
    public override string TableFileName => "event_contents_data";

    protected override int KeySelector(EventContentsData row) => row.Id;
}
