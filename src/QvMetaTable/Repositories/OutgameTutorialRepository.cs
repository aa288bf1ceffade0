/*
 * Reads tutorial_outgame_data, whose name puts the words in another order than the class, and keys
 * the rows by Id.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tutorials that play in the lobby.</summary>
public sealed class OutgameTutorialRepository : QvDictRepository<OutgameTutorialData, int>
{
    public override string TableFileName => "tutorial_outgame_data";

    protected override int KeySelector(OutgameTutorialData row) => row.Id;
}
