using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>The tutorials of the battles, by the stage that the player enters.</summary>
public sealed class IngameTutorialCustomRepository(IngameTutorialRepository repository)
{
    private readonly Dictionary<int, IngameTutorialData> _datas = repository.By(row => row.EnterStageId);

    /// <summary>Whether entering a stage starts a tutorial, and which. 0 for none.</summary>
    public bool Invokable(int stageId, out int tableId)
    {
        tableId = _datas.TryGetValue(stageId, out IngameTutorialData? tutorial) ? tutorial.Id : 0;
        return tutorial != null;
    }
}
