using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The board layouts.</summary>
public sealed class BoardRepository : QvDictRepository<BoardData, int>
{
    public override string TableFileName => "board_data";

    protected override int KeySelector(BoardData row) => row.Id;
}
