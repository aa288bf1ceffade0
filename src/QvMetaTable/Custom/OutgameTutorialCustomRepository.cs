using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>The tutorials of the lobby, by the stage that the player has cleared.</summary>
public sealed class OutgameTutorialCustomRepository(OutgameTutorialRepository repository)
{
    private readonly Dictionary<int, OutgameTutorialData> _datas = repository.By(row => row.ClearStageId);

    /// <summary>Whether clearing a stage starts a tutorial, and which. 0 for none.</summary>
    public bool Invokable(int stageId, out int tableId)
    {
        tableId = _datas.TryGetValue(stageId, out OutgameTutorialData? tutorial) ? tutorial.Id : 0;
        return tutorial != null;
    }
}
