/*
 * Reads quest_data and keys it by Id; whatever else it offers comes from the base class.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The quests.</summary>
public sealed class QuestRepository : QvDictRepository<QuestData, int>
{
    public override string TableFileName => "quest_data";

    protected override int KeySelector(QuestData row) => row.Id;
}
