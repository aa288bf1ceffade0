/*
 * Ties the tutorial rows to the base repository by Id. The table name puts its words in another
 * order than the class name.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tutorials that play in battles.</summary>
public sealed class IngameTutorialRepository : QvDictRepository<IngameTutorialData, int>
{
    public override string TableFileName => "tutorial_ingame_data";

    protected override int KeySelector(IngameTutorialData row) => row.Id;
}
